using Veltrane.Roads.Tests;
using Xunit.MicrosoftTestingPlatform;
using Xunit.Runner.InProc.SystemConsole;
using Xunit.Sdk;
using Xunit.v3;

// Each road is two processes that wait for each other, so that some more than the machine has cores keep it busy.
[assembly: Parallelization(Mode = ParallelMode.All, MaxThreads = 10)]

if (OwnProcess.TryPlay(args) is { } exitCode)
{
    return exitCode;
}

if (args is ["--accept", .. var names])
{
    return await OwnProcess.Accept(names);
}

return args.Contains("--server") || args.Contains("--internal-msbuild-node")
    ? await TestPlatformTestFramework.RunAsync(args, SelfRegisteredExtensions.AddSelfRegisteredExtensions)
    : await ConsoleRunner.Run(args);
