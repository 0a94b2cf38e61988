namespace Veltrane.Client;

// The events of a state that are heard or read, or that change the figure itself.
public sealed partial class ZVCUnitClient
{
    /// <summary>How far along the lane a unit is heard in full.</summary>
    const float SoundRange = 1200;

    /// <summary>Sounds that end with the state.</summary>
    readonly List<int> m_listSoundUID = [];
    readonly DissolveTrack m_DissolveFactor = new();

    public override ZVMEventAttack? ProcessEventAttack(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return null;
        }

        var acted = base.ProcessEventAttack(bStateEnd);
        foreach (var attack in state.m_listZVMEventAttack)
        {
            if (attack.m_SoundName.Length > 1 && EventTimer(attack.m_bAnimTime, attack.m_fEventTimeMin, bOneTime: true))
            {
                ZVCSoundManager.PlaySound(ZVCSoundManager.NextTake(attack.m_SoundName), attack.m_fLocalVol, ShownX, SoundRange);
            }
        }

        return acted;
    }

    protected override void ProcessEventText(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var text in state.m_listZVMEventText)
        {
            var fires = text.m_bStateEndTime ? bStateEnd : FiresAt(text.m_Condition, text.m_bAnimTime, text.m_fEventTime);
            if (fires && m_ZVCGameClient.IsShowUI())
            {
                ZVCPopupMessageManager.AddPopupMessage(ZVCStringTable.GetString(text.m_Text), ZVCPopupMessage.eMessagePosition.TopIngame);
            }
        }
    }

    protected override void ProcessEventSound(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var sound in state.m_listZVMEventSound)
        {
            if (sound.IsRightSkin(SkinID) && Fires(sound, bStateEnd, state.m_bAnimLoop))
            {
                StateEvents.Play(sound, SkinID, ShownX, sound.m_bVoice ? GameUnitUID : null, m_listSoundUID);
            }
        }
    }

    protected override void ProcessEventDissolve(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        m_DissolveFactor.Step(m_ZVCASUnitSpineSprite, m_DeltaTime);
        foreach (var dissolve in state.m_listZVMEventDissolve)
        {
            if (Fires(dissolve, bStateEnd))
            {
                m_DissolveFactor.Start(m_ZVCASUnitSpineSprite, dissolve);
            }
        }
    }

    protected override void ProcessEventMotionBlur()
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        m_ZVCMotionAfterImage.SetEnable(false);
        foreach (var blur in state.m_listZVMEventMotionBlur)
        {
            if (IsOpen(blur))
            {
                m_ZVCMotionAfterImage.SetColor(blur.m_fColorR, blur.m_fColorG, blur.m_fColorB, 1);
                m_ZVCMotionAfterImage.SetEnable(true);
            }
        }
    }
}
