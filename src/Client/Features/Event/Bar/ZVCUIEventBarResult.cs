using System.Numerics;

namespace Veltrane.Client;

/// <summary>A short scene while the drinks are mixed: the bartender shakes or stirs.</summary>
public sealed class ZVCUIEventBarResult : Component
{
    public SceneObject m_objShake = null!;
    public SceneObject m_objStir = null!;
    public ZVCComSoundPlayer? m_soundPlayer;

    /// <summary>Where the bartender's small figure stands.</summary>
    public SceneObject m_shakeSDRoot = null!;
    public SceneObject m_stirSDRoot = null!;

    /// <summary>Seconds.</summary>
    public float m_fRewardPopupTimer = 2;
    public int m_unitID;
    public float m_scale = 1;
    public string shakeAniName = "";
    public string stirAniName = "";

    ZVCASUIUnitIllust? m_figure;
    Action? m_onClose;

    public static bool IsInstanceOpen => ZVCUIEventSubUIBar.Loaded is { m_eventBarResult.Object.ActiveSelf: true };

    /// <summary>Runs the call once when the scene is over, after those added before.</summary>
    public void AddOnClose(Action call) => m_onClose += call;

    public void Open(int rewardItemID)
    {
        if (ZVMEventBarTemplet.Find(rewardItemID) is not { } drink)
        {
            return;
        }

        var isShaken = drink.Technique == ManufacturingTechnique.shake;
        m_objShake.SetActive(isShaken);
        m_objStir.SetActive(drink.Technique == ManufacturingTechnique.stir);
        Object.Show();
        ShowFigure(isShaken ? m_shakeSDRoot : m_stirSDRoot, isShaken ? shakeAniName : stirAniName);
        m_soundPlayer?.Play();
        CancelCalls();
        CallLater(Close, m_fRewardPopupTimer);
    }

    public void Close()
    {
        CancelCalls();
        ZVCResourceUtility.CloseSpineIllust(m_figure);
        m_figure = null;
        Object.Hide();
        var waiting = m_onClose;
        m_onClose = null;
        waiting?.Invoke();
    }

    /// <summary>The page closes or begins anew: nobody is called any more.</summary>
    public void BreakOff()
    {
        m_onClose = null;
        Close();
    }

    void ShowFigure(SceneObject place, string movement)
    {
        m_figure ??= ZVCResourceUtility.OpenSpineSD(m_unitID, skinID: 0);
        m_figure?.SetParent(place, worldPositionStays: false);
        m_figure?.SetAnchoredPosition(Vector2.Zero);
        m_figure?.GetRectTransform()?.LocalScale = new(m_scale, m_scale, 1);
        m_figure?.SetAnimation(movement, loop: false);
    }
}
