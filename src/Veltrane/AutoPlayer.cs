using System.Diagnostics;

namespace Veltrane;

/// <summary>Plays without a player: confirms what is asked, touches the title screen, and stops in the wanted scene.</summary>
sealed class AutoPlayer(FingerPlatform fingers, ZVM_SCEN_ID target, ProgramOptions options)
{
    /// <summary>Long enough for what has just been touched to answer.</summary>
    const double SecondsBetweenTouches = 0.3;

    /// <summary>What arrives in a new scene has arrived by then.</summary>
    const double SecondsUntilPicture = 1.5;

    readonly Stopwatch watch = Stopwatch.StartNew();
    readonly Journey journey = new();
    double nextTouch;

    public bool HasArrived { get; private set; }

    public void Play(GameLoop loop)
    {
        while (!HasArrived && watch.Elapsed.TotalSeconds < options.Limit && !App.IsQuitWanted)
        {
            loop.RunFrame();
            journey.Note();
            HasArrived = IsThere();
            if (!HasArrived && watch.Elapsed.TotalSeconds >= nextTouch)
            {
                Touch();
            }
        }

        Finish(loop);
        World.Quit();
    }

    static bool IsAsked() => ZVCPopupOKCancel.isOpen() || ZVCUIManager.IsAnyPopupOpened();

    // The battle's scene opens without a battle too, and then shows nothing.
    bool IsThere() =>
        ZVCScenManager.GetScenManager()?.GetNowScenID() == target
        && (target != ZVM_SCEN_ID.NSI_GAME || ZVCScenManager.GetScenManager()!.GetGameClient()?.GetGameData() is not null)
        && ZVCScenManager.IsSceneRunning()
        && !ZVMPopUpBox.IsOpenedWaitBox()
        && !IsAsked();

    void Touch()
    {
        nextTouch = watch.Elapsed.TotalSeconds + SecondsBetweenTouches;
        if (IsAsked())
        {
            fingers.Press(Key.Enter);
        }
        else if (ZVCScenManager.GetScenManager() is not { } manager)
        {
            fingers.Tap(Screen.Size / 2);
        }
        else if (ZVCScenManager.IsSceneRunning() && !ZVMPopUpBox.IsOpenedWaitBox())
        {
            GoOn(manager);
        }
    }

    void GoOn(ZVCScenManager manager)
    {
        if (manager.GetNowScenID() == ZVM_SCEN_ID.NSI_LOGIN)
        {
            journey.NoteTouch();
            fingers.Tap(Screen.Size / 2);
        }
        else if (manager.GetNowScenID() == ZVM_SCEN_ID.NSI_HOME)
        {
            // No way is known through the menus to every scene.
            manager.ScenChangeFade(target);
        }
    }

    void Finish(GameLoop loop)
    {
        if (!HasArrived)
        {
            Console.Error.WriteLine($"{target} was not reached in {watch.Elapsed.TotalSeconds:0} s. {Journey.Stand()}");
            TakePicture(loop);
            return;
        }

        Console.WriteLine($"{target} reached after {watch.Elapsed.TotalSeconds:0.0} s");
        var end = watch.Elapsed.TotalSeconds + SecondsUntilPicture;
        while (watch.Elapsed.TotalSeconds < end)
        {
            loop.RunFrame();
        }

        TakePicture(loop);
        if (options.Timings)
        {
            journey.Print();
        }
    }

    void TakePicture(GameLoop loop)
    {
        if (options.Shot is not { } file)
        {
            return;
        }

        Picture.RequestScreen(picture => picture?.SavePng(file));
        loop.RunFrame();
        loop.RunFrame();
        Console.WriteLine(File.Exists(file) ? $"Picture: {file}" : "No picture: nothing is drawn here.");
    }
}
