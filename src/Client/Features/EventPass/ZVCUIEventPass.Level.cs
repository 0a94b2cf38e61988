using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

// The level, and the gauge that runs towards it.
public sealed partial class ZVCUIEventPass
{
    /// <summary>Of a larger gain the gauge shows the last levels alone.</summary>
    const int MostLevelsInMotion = 10;

    /// <summary>How experience arrives: at the gauge itself, or from the reward of the final mission.</summary>
    public enum ExpFXType
    {
        NONE,
        DIRECT,
        TRANS,
    }

    Tween? m_tweenerExpGauge;

    public Animator m_aniEventPass = null!;
    public Label m_lbPassLevel = null!;
    public Label m_lbPassExp = null!;
    public Color m_passExpColor;
    public Image m_imgPassExpGauge = null!;

    /// <summary>Seconds for each level that the gauge runs through.</summary>
    public float m_fExpGaugeTimeMultiplier;
    public int m_iExpFontSize;
    public SceneObject m_objExpRoot = null!;
    public SceneObject m_objExpMaxLevel = null!;

    public int UserPassLevel { get; private set; }

    /// <param name="totalExp">Below 0 where the reply told none: only the lists are refreshed.</param>
    public void RefreshPassTotalExpRelatedInfo(int totalExp, bool initScrollPosition, ExpFXType fxType)
    {
        if (totalExp >= 0 && Pass is { } pass)
        {
            SetPassLevelExp(totalExp, pass.PassLevelUpExp, pass.PassMaxLevel, fxType);
        }

        RefreshScrollRect(initScrollPosition);
    }

    /// <summary>A mission has paid: the gauge runs with the toast that tells of it.</summary>
    public void ShowGain(ZVMRewardData? reward, ZVMAdditionalReward? additional)
    {
        RefreshPassAdditionalExpRelatedInfo(additional?.eventPassExpDelta ?? 0);
        Toast(reward, additional);
    }

    /// <summary>The gauge waits for the toast: <see cref="PlayExpDoTween"/>.</summary>
    public void RefreshPassAdditionalExpRelatedInfo(long addExp)
    {
        if (addExp > 0 && Pass is { } pass && m_ZVCEventPassDataManager is { } data)
        {
            SetPassLevelExp((int)(data.TotalExp + addExp), pass.PassLevelUpExp, pass.PassMaxLevel, ExpFXType.DIRECT);
        }

        m_tweenerExpGauge?.Pause();
        RefreshScrollRect(initScrollPosition: true);
    }

    public void PlayExpDoTween() => m_tweenerExpGauge?.Resume();

    void Toast(ZVMRewardData? reward, ZVMAdditionalReward? additional)
    {
        if (ZVCPopupMessageToastSimple.Instance is { } toast)
        {
            toast.Open(reward, additional, PlayExpDoTween);
        }
        else
        {
            PlayExpDoTween();
        }
    }

    void SetPassLevelExp(int totalExp, int passLevelUpExp, int passMaxLevel, ExpFXType fxType)
    {
        if (m_ZVCEventPassDataManager is not { } data || passLevelUpExp <= 0)
        {
            return;
        }

        var (oldExp, oldLevel) = (data.TotalExp, UserPassLevel);
        data.TotalExp = totalExp;
        UserPassLevel = LevelAt(totalExp);

        var end = Math.Min(totalExp, passLevelUpExp * (passMaxLevel - 1));
        var isFar = (end - oldExp) / passLevelUpExp >= MostLevelsInMotion;
        var start = Math.Max(isFar ? end - (MostLevelsInMotion * passLevelUpExp) : oldExp, 0);
        m_tweenerExpGauge?.Complete();
        m_tweenerExpGauge = Tweens
            .Run(
                this,
                start,
                end,
                m_fExpGaugeTimeMultiplier * ((Math.Max(0f, end - start) / passLevelUpExp) + 1),
                exp => ShowExp(LevelAt((int)exp), (int)exp % passLevelUpExp)
            )
            .Eased(Ease.OutCubic)
            .Then(CheckPassLevelAchievedMax);
        m_csbtnPassLevelUp.Object.SetActive(UserPassLevel < passMaxLevel);
        TriggerExpFx(fxType, isLevelUp: UserPassLevel > oldLevel);

        int LevelAt(int exp) => Math.Min(passMaxLevel, (exp / passLevelUpExp) + 1);

        void ShowExp(int level, int exp)
        {
            var shown = level < passMaxLevel ? exp : passLevelUpExp;
            m_lbPassExp.Text = GetString("SI_DP_EVENT_PASS_EXP", m_iExpFontSize, m_passExpColor.ToHex(), shown, passLevelUpExp);
            m_lbPassLevel.Text = $"{level}";
            m_imgPassExpGauge.FillAmount = (float)shown / passLevelUpExp;
        }

        void CheckPassLevelAchievedMax()
        {
            m_objExpRoot.SetActive(UserPassLevel < passMaxLevel);
            m_objExpMaxLevel.SetActive(UserPassLevel >= passMaxLevel);
            ShowExp(UserPassLevel, totalExp % passLevelUpExp);
        }
    }

    void TriggerExpFx(ExpFXType fxType, bool isLevelUp)
    {
        if (fxType != ExpFXType.NONE)
        {
            m_aniEventPass.SetTrigger($"{fxType}_{(isLevelUp ? "LEVEL_UP" : "GAIN")}");
        }
    }
}
