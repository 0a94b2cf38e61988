using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// Shows one battle map after another behind a group of units. Up and down choose the map, Space fades it, H shows hit boxes, Tab
/// switches to the view of a raid and F12 saves a picture.
/// </summary>
public sealed class BattleConditionFxViewer : Component
{
    List<DrawHitBox> hixBoxes = [];
    SceneObject? currentMap;
    Label? HitBoxTmp;
    Label? MapTmp;
    Tween? tween;
    bool isRaid;
    bool isFade;

    public int Index;
    public BattleMapList BML = null!;

    /// <summary>Templates of labels.</summary>
    public Label? MapText;
    public Label? HitBoxText;
    public bool ShowHitBox;
    public SceneObject MapRoot = null!;

    /// <summary>None: the object named Canvas.</summary>
    public SceneObject? UIRoot;

    /// <summary>None: the object named POS_UNIT.</summary>
    public SceneObject? UnitRoot;
    public Camera? MainCam;
    public Layout? RaidMap;

    /// <summary>Seconds.</summary>
    public float FadeInTime = 2;
    public float FadeOutTime = 2;
    public int NormalViewSize = 500;
    public int RaidViewSize = 750;
    public Vector3 NormalViewUnitPos;
    public Vector3 RaidViewUnitPos;

    protected override void OnFirstFrame()
    {
        (UnitRoot, UIRoot) = (UnitRoot ?? World.Find("POS_UNIT"), UIRoot ?? World.Find("Canvas"));
        if (MainCam is null)
        {
            MainCam = EffectWorld.FindMainCamera();
            MainCam?.ClearColor = Color.Black;
        }

        hixBoxes = UnitRoot?.GetComponentsBelow<DrawHitBox>(withInactive: true) ?? [];
        HitBoxTmp = CopyLabel(HitBoxText, Vector2.Zero);
        MapTmp = CopyLabel(MapText, new Vector2(-25.18f, 4.3f));
        SetHitBox();
        MakeCurrentMap();
    }

    protected override void OnFrame()
    {
        if (Input.IsPressed(Key.Space) && !ToggleFade())
        {
            return;
        }

        if (Input.IsPressed(Key.H))
        {
            ShowHitBox = !ShowHitBox;
            SetHitBox();
        }

        if (Input.IsPressed(Key.Tab))
        {
            ToggleRaid();
        }

        var step = (Input.IsPressed(Key.Down) ? 1 : 0) - (Input.IsPressed(Key.Up) ? 1 : 0);
        if (!isRaid && step != 0 && BML.Maps.Length > 0)
        {
            Index = (Index + step + BML.Maps.Length) % BML.Maps.Length;
            MakeCurrentMap();
        }

        if (!isRaid && Input.IsReleased(Key.F12))
        {
            ZVCScreenCaptureUtility.CaptureScreen();
        }
    }

    static void Announce(Label? label, string text)
    {
        label?.Text = text;
        label?.GetComponent<TweenAnimation>()?.Restart();
    }

    Label? CopyLabel(Label? template, Vector2 place)
    {
        var label = UIRoot is null ? null : template?.Copy(UIRoot);
        label?.Object.AnchoredPosition = place;
        label?.Object.Show();
        return label;
    }

    void SetHitBox()
    {
        Announce(HitBoxTmp, ShowHitBox ? "HIT BOX ON" : "HIT BOX OFF");
        hixBoxes.ForEach(box => box.ShowHitBox(ShowHitBox));
    }

    void ClearCurrentMap()
    {
        while (MapRoot.ChildCount > 0)
        {
            MapRoot.GetChild(0).DestroyNow();
        }

        isFade = false;
    }

    void MakeCurrentMap()
    {
        ClearCurrentMap();
        var map = isRaid ? RaidMap : BML.Maps.ElementAtOrDefault(Index);
        currentMap = map?.Create(MapRoot);
        Announce(MapTmp, (isRaid ? "(Raid) : " : $"({Index}) : ") + map?.Name);
    }

    void ToggleRaid()
    {
        isRaid = !isRaid;
        MakeCurrentMap();
        MainCam?.Size = isRaid ? RaidViewSize : NormalViewSize;
        UnitRoot?.LocalPosition = isRaid ? RaidViewUnitPos : NormalViewUnitPos;
    }

    /// <summary>False while the last fade is still going on.</summary>
    bool ToggleFade()
    {
        if (tween is { IsRunning: true })
        {
            return false;
        }

        isFade = !isFade;
        foreach (
            var shown in currentMap?.GetComponentsBelow<Drawable>().Where(static one => one is SpriteRenderer or SkeletonRenderer) ?? []
        )
        {
            var tint = shown.Properties ??= new PropertyBlock();
            tween = Tweens.Run(
                shown,
                isFade ? 1 : 0,
                isFade ? 0 : 1,
                isFade ? FadeOutTime : FadeInTime,
                light => tint.Set(Material.ColorProperty, new Color(light, light, light))
            );
        }

        return true;
    }
}
