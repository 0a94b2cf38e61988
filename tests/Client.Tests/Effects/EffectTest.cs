namespace Veltrane.Client.Tests;

/// <summary>A stage for effects that a test writes, and what was logged on it.</summary>
public abstract class EffectTest : IDisposable
{
    readonly UiStage stage = new();

    protected EffectTest() => EngineLog.Logged += Note;

    protected List<string> Logged { get; } = [];

    public void Dispose()
    {
        EngineLog.Logged -= Note;
        stage.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>An effect whose started player only the test steps. Its sprites and images have a picture.</summary>
    protected static ZVC_FXM_PLAYER Timeline(string content, string settings = "")
    {
        var effect = UiStage.Make($"""<Object name="Effect" active="false"><ZVC_FXM_PLAYER {settings}/>{content}</Object>""");
        effect.GetComponentsBelow<SpriteRenderer>(withInactive: true).ForEach(static shown => shown.Sprite = new Sprite(Texture.White));
        effect.GetComponentsBelow<Image>(withInactive: true).ForEach(static shown => shown.Sprite = new Sprite(Texture.White));
        effect.GetComponentsBelow<RawImage>(withInactive: true).ForEach(static shown => shown.Texture = Texture.White);
        effect.Show();
        var player = effect.GetComponent<ZVC_FXM_PLAYER>()!;
        player.SetUseGameUpdate(true);
        player.Restart();
        return player;
    }

    protected static T Part<T>(Component effect)
        where T : class => effect.Object.GetComponentBelow<T>(withInactive: true)!;

    void Note(string message, string stack, EngineLogType type) => Logged.Add(message);
}
