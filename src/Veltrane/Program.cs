using System.Runtime.InteropServices;
using Veltrane;

if (ProgramOptions.Parse(args) is not { } options)
{
    Console.Error.WriteLine(ProgramOptions.Usage);
    return 2;
}

if (!options.Headless && !RaylibPlatform.HasDisplay)
{
    Console.Error.WriteLine("There is no display. ./play brings a virtual one; --headless runs without.");
    return 1;
}

var fingers = new FingerPlatform(
    options.Headless ? new NullPlatform { KeepsTime = true } : new RaylibPlatform("Veltrane", options.Width, options.Height)
);
using var loop = new GameLoop(fingers);
using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
ClientStart.Begin(options.ToStartOptions());
if (options.Until is not { } target)
{
    loop.Run();
    return 0;
}

var player = new AutoPlayer(fingers, target, options);
player.Play(loop);
return player.HasArrived ? 0 : 1;

// As if the window had been closed, so that settings are kept and the server hears of it.
static void End(PosixSignalContext signal)
{
    signal.Cancel = true;
    App.Quit();
}
