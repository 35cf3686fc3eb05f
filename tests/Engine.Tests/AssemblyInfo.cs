// One game runs at a time in a process.
[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]

// The log of a test is shown only when it fails.
[assembly: CaptureConsole]
