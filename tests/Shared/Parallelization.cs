using Xunit.Sdk;
using Xunit.v3;

// Tables and scenes are static: the tests of one project run one after another, the projects side by side.
[assembly: Parallelization(Mode = ParallelMode.None)]
