namespace Veltrane.Client;

/// <summary>A stage of a personal case: locked, for sale, or ready to be entered.</summary>
public sealed class ZVCUIVCNormalSlot : Component
{
    const float FadeDelayPerPlace = 0.125f;
    const float FadeSeconds = 0.4f;

    public Label m_ZVM_UI_VELTRANE_CASE_NORMAL_SLOT_TITLE = null!;
    public Label m_ZVM_UI_VELTRANE_CASE_NORMAL_SLOT_TEXT = null!;
    public Label m_ZVM_UI_VELTRANE_CASE_NORMAL_SLOT_NUMBER = null!;
    public Image m_imgPlace = null!;
    public SceneObject m_ZVM_UI_VELTRANE_CASE_NORMAL_SLOT_RESOURCE = null!;
    public Label m_RESOURCE_TEXT = null!;
    public StageRewardIcon m_ZVCUISlot = null!;
    public ZVCUIComStateButton m_ZVM_UI_VELTRANE_CASE_NORMAL_SLOT_BUTTON_02_Btn = null!;
    public Label m_ZVM_UI_VELTRANE_CASE_NORMAL_SLOT_BUTTON_TEXT = null!;
    public SceneObject m_ZVM_UI_VELTRANE_CASE_NORMAL_SLOT_LOCK = null!;
    public OpacityGroup m_CanvasGroup = null!;

    /// <summary>Flares up when the stage has been bought.</summary>
    public Image m_imgFlash = null!;

    public int StageIndex { get; private set; }

    /// <summary>Whether the stage has been bought, or need not be.</summary>
    public static bool IsBought(ZVMStageTemplet stage) =>
        !stage.NeedToUnlock || Operations.User?.CheckUnlockedVeltraneCase(stage.m_StageBattleStrID) == true;

    /// <summary>Writes the price, red where the player cannot pay it.</summary>
    public static void ShowPrice(ZVMStageTemplet stage, SceneObject group, Label label)
    {
        group.SetActive(!IsBought(stage));
        if (stage.UnlockReqItem is { } price)
        {
            label.Text = $"{price.Count:N0}";
            label.Color = Operations.User?.CheckPrice(price.Count32, price.ItemId) == true ? Palette.Text : Palette.Harm;
        }
    }

    /// <summary>What one sees and hears of a stage that has been bought.</summary>
    public static void Celebrate(Image flash)
    {
        flash.Color = flash.Color with { A = 0.7f };
        flash.TweenAlpha(0, 0.6f);
        ZVCSoundManager.PlaySound("FX_UI_VELTRANECASE_DUNGEON_OPEN", 1, 0, 0);
    }

    public SceneObject GetBtnRect() => m_ZVM_UI_VELTRANE_CASE_NORMAL_SLOT_BUTTON_02_Btn.Object;

    public void SetData(ZVMStageTemplet stage, int boughtDungeonID)
    {
        var (isLocked, button) = (!stage.IsReached && !stage.IsCleared, m_ZVM_UI_VELTRANE_CASE_NORMAL_SLOT_BUTTON_02_Btn);
        StageIndex = stage.m_StageIndex;
        m_ZVM_UI_VELTRANE_CASE_NORMAL_SLOT_NUMBER.Text = $"{stage.m_StageUINum}";
        m_ZVM_UI_VELTRANE_CASE_NORMAL_SLOT_TITLE.Text = stage.GetDungeonName();
        m_ZVM_UI_VELTRANE_CASE_NORMAL_SLOT_TITLE.Color = isLocked ? Palette.Muted : Palette.Text;
        m_ZVM_UI_VELTRANE_CASE_NORMAL_SLOT_TEXT.Text = isLocked
            ? ZVCUtilString.GetUnlockConditionRequireDesc(stage)
            : stage.GetDungeonDesc();
        m_imgPlace.Sprite = stage.Vignette;
        m_imgPlace.Color = isLocked ? EpisodePictures.Dimmed : Color.White;
        m_ZVM_UI_VELTRANE_CASE_NORMAL_SLOT_LOCK.SetActive(isLocked);
        m_ZVCUISlot.Show(isLocked ? null : FirstClearData.Of(stage), isTaken: stage.IsCleared);

        button.Object.SetActive(!isLocked);
        ZVCUtil.SetBindFunction(button, () => ZVCUIVeltraneCaseNormal.OnSelectedSlot(stage));
        ShowPrice(stage, m_ZVM_UI_VELTRANE_CASE_NORMAL_SLOT_RESOURCE, m_RESOURCE_TEXT);
        m_ZVM_UI_VELTRANE_CASE_NORMAL_SLOT_BUTTON_TEXT.Text = ZVCStringTable.GetString(
            IsBought(stage) ? "SI_DP_VELTRANE_CASE_SLOT_BUTTON_UNLOCK" : "SI_DP_VELTRANE_CASE_SLOT_BUTTON_LOCK"
        );
        if (ZVMEpisodeMgr.GetBattleID(stage) == boughtDungeonID)
        {
            Celebrate(m_imgFlash);
        }
    }

    public void SetAlphaAni(int index)
    {
        Tweens.Stop(m_CanvasGroup);
        m_CanvasGroup.Alpha = 0;
        m_CanvasGroup.TweenAlpha(1, FadeSeconds).After(index * FadeDelayPerPlace);
    }
}
