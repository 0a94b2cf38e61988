using Veltrane.Roads.Tests;
using Xunit.MicrosoftTestingPlatform;
using Xunit.Runner.InProc.SystemConsole;
using Xunit.Sdk;
using Xunit.v3;

// Each road is two processes, and the other test projects run beside them.
[assembly: Parallelization(Mode = ParallelMode.All, MaxThreads = 7)]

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
