using static Veltrane.Client.ZVCUIBaseSceneMenu;

namespace Veltrane.Client;

/// <summary>The hall of the headquarters, or one of its facilities.</summary>
[LayoutRecord]
public sealed class BaseSceneMenuBtn
{
    public BaseSceneMenuType Type;

    /// <summary>The row of its doors; the hall has none.</summary>
    public Animator? animator;

    public Sprite spBackground = null!;

    /// <summary>Holds those who work there.</summary>
    public SceneObject people = null!;

    public FacilityToggle? toggle;
}
