using System.Numerics;

namespace Veltrane.Client;

/// <summary>What every preview scene has: a chooser of scenes on the back-quote key, a slider for the effects' opacity, and Backspace to hide the rest.</summary>
public sealed class ZVC_FX_SCENE_MANAGER : Component
{
    SceneObject? sceneDropDown;
    bool isHideHud;

    /// <summary>None: the object named Canvas.</summary>
    public SceneObject? UIRoot;

    /// <summary>The template of the chooser.</summary>
    public SceneObject? SceneDropDown;

    /// <summary>The scenes to choose from, as BUNDLE@NAME.</summary>
    public List<string> Scenes = [];

    [NotInLayout]
    public float GlobalTransparancy
    {
        get;
        set => SetGlobalTransparency(field = value);
    } = 1;

    public void SetGlobalTransparency(float _factor) => ZVC_FX_GLOBAL_OPACITY.Execute(_factor);

    public void OnDropDownChanged(Dropdown _dropDown) => LoadScene(_dropDown.Value);

    /// <summary>Loads the scene in place of all that is open.</summary>
    public void LoadScene(int _index)
    {
        if (Scenes.ElementAtOrDefault(_index)?.Split('@') is [var bundle, var name])
        {
            World.OpenScene(AssetSource.Load<Layout>(bundle, name), isAdditive: false);
        }
    }

    /// <param name="_toggle">True shows it.</param>
    public void HideHud(bool _toggle)
    {
        foreach (var child in UIRoot?.Children.Where(child => child != sceneDropDown) ?? [])
        {
            child.SetActive(_toggle);
        }
    }

    protected override void OnFirstFrame()
    {
        World.Find("Slider_VfxOpacity")?.GetComponent<Slider>()?.ValueChanged.Add(SetGlobalTransparency);
        UIRoot ??= World.Find("Canvas");
        if (UIRoot is null || SceneDropDown is null)
        {
            return;
        }

        sceneDropDown = SceneDropDown.Copy(UIRoot);
        sceneDropDown.LocalPosition = new Vector3(-50, 300, 0);
        if (sceneDropDown.GetComponent<Dropdown>() is { } dropdown)
        {
            InitializeDropdown(dropdown);
            dropdown.ValueChanged.Add(LoadScene);
        }

        sceneDropDown.Hide();
    }

    protected override void OnFrame()
    {
        if (Input.IsPressed(Key.Grave))
        {
            sceneDropDown?.SetActive(!sceneDropDown.ActiveSelf);
        }

        if (Input.IsPressed(Key.Backspace))
        {
            isHideHud = !isHideHud;
            HideHud(!isHideHud);
        }
    }

    /// <summary>A scene's top object is named as its file is.</summary>
    void InitializeDropdown(Dropdown dropdown)
    {
        dropdown.Options = [.. Scenes.Select(static path => path.Split('@')[^1])];
        dropdown.Value = Math.Max(0, dropdown.Options.IndexOf(EffectWorld.RootOf(Object).Name));
        dropdown.Refresh();
    }
}
