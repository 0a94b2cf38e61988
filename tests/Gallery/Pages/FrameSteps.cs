namespace Veltrane.Gallery;

/// <summary>Steps the UI manager as the game does, and takes the frame away with the page.</summary>
sealed class FrameSteps : Component
{
    public SceneObject? Frame { get; set; }

    protected override void OnFrame() => ZVCUIManager.Update(Time.Delta);

    protected override void OnDestroyed() => Frame?.DestroyNow();
}
