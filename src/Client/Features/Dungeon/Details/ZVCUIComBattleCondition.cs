using System.Numerics;

namespace Veltrane.Client;

/// <summary>The icon of a battle condition, which tells its owner when it is pressed.</summary>
public sealed class ZVCUIComBattleCondition : Component
{
    public delegate void OnDownButton(string battleConditionStrId, Vector2 position);

    string m_battleConditionStrId = "";
    ZVCAssetInstanceData? m_InstanceData;
    OnDownButton? m_dOnDownButton;

    public Image m_imgIcon = null!;
    public ZVCUIComStateButton m_csbtnButton = null!;
    public Label? m_lbName;
    public Label? m_lbDesc;

    /// <summary>Makes a hidden widget, for its owner to fill.</summary>
    public static ZVCUIComBattleCondition? GetNewInstance(string bundleName, string assetName, SceneObject? parent)
    {
        var made = ZVCAssetResourceManager.OpenInstance<Layout>(bundleName, assetName, parent: parent);
        if (made?.m_Instant?.GetComponent<ZVCUIComBattleCondition>() is not { } widget)
        {
            ZVCAssetResourceManager.CloseInstance(made);
            Log.Error("ZVCUIComBattleCondition Prefab null!");
            return null;
        }

        widget.m_InstanceData = made;
        widget.Init(null);
        widget.Object.Hide();
        return widget;
    }

    /// <summary>What most owners do with a press.</summary>
    public static void OpenTooltip(string battleConditionStrId, Vector2 position)
    {
        if (ZVMBattleConditionManager.GetTempletByStrID(battleConditionStrId) is { } condition)
        {
            ZVCUITooltip.Instance?.Open(
                ZVCUISlot.eSlotMode.Etc,
                condition.BattleCondName_Translated,
                condition.BattleCondDesc_Translated,
                position
            );
        }
    }

    public void Init(OnDownButton? onDown)
    {
        (m_battleConditionStrId, m_dOnDownButton) = ("", onDown);
        m_csbtnButton.PointerDown.RemoveAll();
        m_csbtnButton.PointerDown.Add(press => m_dOnDownButton?.Invoke(m_battleConditionStrId, press.Position));
    }

    public void SetButtonDownFunc(OnDownButton? onDown) => m_dOnDownButton = onDown;

    public void SetData(int battleConditionId) => SetData(ZVMBattleConditionManager.GetTempletByID(battleConditionId)?.m_BCondStrID ?? "");

    public void SetData(string battleConditionStrId)
    {
        m_battleConditionStrId = battleConditionStrId;
        var condition = ZVMBattleConditionManager.GetTempletByStrID(battleConditionStrId);
        ZVCUtil.SetImageSprite(m_imgIcon, ZVCUtil.GetSpriteBattleConditionICon(condition), bDisableIfSpriteNull: true);
        m_lbName?.Text = condition?.BattleCondName_Translated ?? "";
        m_lbDesc?.Text = condition?.BattleCondDesc_Translated ?? "";
    }

    protected override void OnDestroyed() => ZVCAssetResourceManager.CloseInstance(m_InstanceData);
}
