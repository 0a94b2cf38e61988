using System.Collections;

namespace Veltrane;

/// <summary>Saves what the window shows after a while and ends the program: for machines without a display.</summary>
sealed class Photographer : Component
{
    public string File { get; set; } = "";

    public float After { get; set; }

    protected override void OnFirstFrame() => StartRoutine(Take());

    IEnumerator Take()
    {
        yield return Wait.RealSeconds(After);
        Picture.RequestScreen(picture =>
        {
            picture?.SavePng(File);
            App.Quit();
        });
    }
}
