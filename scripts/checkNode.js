// Written for the oldest Node, so that it can still say what is wrong.
var wanted = [20, 19];
var found = process.versions.node.split('.').map(Number);
if (found[0] < wanted[0] || (found[0] === wanted[0] && found[1] < wanted[1])) {
  console.error(
    'Tovra needs Node ' + wanted.join('.') + ' or newer. This is Node ' + process.versions.node + '.',
  );
  process.exit(1);
}
