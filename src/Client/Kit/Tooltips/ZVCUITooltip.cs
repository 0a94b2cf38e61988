using System.Numerics;

namespace Veltrane.Client;

/// <summary>Explains a thing beside the finger, as long as that rests. It stacks a body for each record that it is given.</summary>
[ScreenLayout(ASSET_BUNDLE_NAME, "ZVM_UI_POPUP_TOOLTIP", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed partial class ZVCUITooltip : SingleScreen<ZVCUITooltip>
{
    const string ASSET_BUNDLE_NAME = "AB_UI_ZVM_UI_POPUP_TOOLTIP";
    const float TOUCH_DISTANCE = 50;

    /// <summary>Pixels that the finger may slide.</summary>
    const float LongestSlide = 100;

    readonly List<ZVCAssetInstanceData> m_listAsset = [];
    Vector2? firstTouch;
    Vector2? m_touchPos;

    /// <summary>The bodies stand in it, and it is as high as they are.</summary>
    public SceneObject m_rtPanel = null!;
    public SceneObject m_deco_rightUp = null!;
    public SceneObject m_deco_rightDown = null!;
    public SceneObject m_deco_leftUp = null!;
    public SceneObject m_deco_leftDown = null!;

    public override eMenutype eUIType => eMenutype.Overlay;

    public override string MenuName => ZVCUtilString.GET_STRING_TOOLTIP;

    /// <param name="touchPos">Screen pixels; none: in the middle.</param>
    public void Open(IEnumerable<Data> records, Vector2? touchPos)
    {
        Clear();
        foreach (var record in records)
        {
            var asset = ZVCAssetResourceManager.OpenInstance<Layout>(ASSET_BUNDLE_NAME, GetName(record.Type), parent: m_rtPanel);
            if (asset?.m_Instant?.GetComponent<ZVCUITooltipBase>() is not { } body)
            {
                Log.Error($"툴팁 {record.Type}");
                return;
            }

            m_listAsset.Add(asset);
            body.Object.SetParent(m_rtPanel, keepWorld: false);
            body.Object.MakeLast();
            body.Object.Show();
            body.Init();
            body.SetData(record);
        }

        (firstTouch, m_touchPos) = (null, touchPos);
        if (!IsOpen)
        {
            UIOpened();
        }

        LayoutPass.RunNow(m_rtPanel);
        SetPosition();
    }

    public override void CloseInternal()
    {
        Object.Hide();
        Clear();
    }

    protected override void OnFrame()
    {
        var hasSlid = Input.TouchCount > 0 && Vector2.Distance(firstTouch ??= Input.PointerPosition, Input.PointerPosition) > LongestSlide;
        if (hasSlid || !Input.IsAnyHeld)
        {
            Close();
        }
        else
        {
            SetPosition();
        }
    }

    void Clear()
    {
        m_listAsset.ForEach(ZVCAssetResourceManager.CloseInstance);
        m_listAsset.Clear();
    }

    /// <summary>Beside the finger towards the middle of the screen, and pushed back where it is too high to fit.</summary>
    void SetPosition()
    {
        var type = TouchPivot.Of(m_touchPos);
        m_deco_rightUp.SetActive(type == PivotType.RightUp);
        m_deco_rightDown.SetActive(type == PivotType.RightDown);
        m_deco_leftUp.SetActive(type == PivotType.LeftUp);
        m_deco_leftDown.SetActive(type == PivotType.LeftDown);
        if (m_touchPos is not { } touch || !ScreenPoints.TryToLocal(Object, touch, null, out var point))
        {
            m_rtPanel.Pivot = PivotType.None.Corner;
            m_rtPanel.LocalPosition = Vector3.Zero;
            return;
        }

        var pivot = type.Corner;
        var inwards = Vector2.One - (2 * pivot);
        var room = (Object.Size.Y / 2) - (point.Y * inwards.Y);
        var place = point + (inwards * TOUCH_DISTANCE);
        place.Y -= inwards.Y * Math.Max(m_rtPanel.Size.Y + TOUCH_DISTANCE - room, 0);
        m_rtPanel.Pivot = pivot;
        m_rtPanel.LocalPosition = new Vector3(place, 0);
    }
}
