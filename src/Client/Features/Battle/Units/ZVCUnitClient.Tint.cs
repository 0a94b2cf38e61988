namespace Veltrane.Client;

// The figure's colour: a fresh hit goes before the aim of a ship's skill, and that before events and buffs.
public sealed partial class ZVCUnitClient
{
    /// <summary>A flush, no more: a friend must stay a friend while he is hit.</summary>
    static readonly Color HitTint = new(1, 0.78f, 0.76f);
    static readonly Color AimedTint = new(1, 0.2f, 0.2f);

    float colorTrackTime;

    protected override void ProcessEventColor(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        StepColorEvent();
        foreach (var color in state.m_listZVMEventColor)
        {
            if (Fires(color, bStateEnd))
            {
                m_UnitFrameData.m_fColorEventTime = color.m_fColorTime;
                TrackColor(color.m_fColorR, color.m_fColorG, color.m_fColorB, color.m_fTrackTime);
            }
        }
    }

    void StepColorEvent()
    {
        var frame = m_UnitFrameData;
        if (frame.m_fColorEventTime <= 0)
        {
            return;
        }

        frame.m_fColorEventTime -= m_DeltaTime;
        frame.m_ColorR.Update(m_DeltaTime);
        frame.m_ColorG.Update(m_DeltaTime);
        frame.m_ColorB.Update(m_DeltaTime);
        if (frame.m_fColorEventTime <= 0)
        {
            // The way back takes as long as the way there.
            frame.m_fColorEventTime = colorTrackTime + 0.1f;
            TrackColor(Templet.m_ColorR, Templet.m_ColorG, Templet.m_ColorB, colorTrackTime);
        }
    }

    void TrackColor(float red, float green, float blue, float seconds)
    {
        colorTrackTime = seconds;
        m_UnitFrameData.m_ColorR.SetTracking(red, seconds, TRACKING_DATA_TYPE.TDT_SLOWER);
        m_UnitFrameData.m_ColorG.SetTracking(green, seconds, TRACKING_DATA_TYPE.TDT_SLOWER);
        m_UnitFrameData.m_ColorB.SetTracking(blue, seconds, TRACKING_DATA_TYPE.TDT_SLOWER);
    }

    void ShowTint()
    {
        var tint =
            m_UnitFrameData.m_fHitLightTime > 0 ? HitTint
            : IsAimedAt() ? AimedTint
            : OwnTint();
        m_ZVCASUnitSpineSprite?.SetColor(tint.R, tint.G, tint.B);
        m_ZVCASUnitMiniMapFace?.SetColor(tint.R, tint.G, tint.B);
    }

    bool IsAimedAt()
    {
        var game = m_ZVCGameClient;
        if (
            !game.GetShipSkillDrag()
            || game.GetSelectShipSkillID() == 0
            || ZVMShipSkillManager.GetShipSkillTempletByID(game.GetSelectShipSkillID()) is not { } skill
            || (skill.m_bEnemy && !game.IsEnemy(game.m_MyTeam, GetTeam()))
            || (!skill.m_bAir && IsAirUnit())
        )
        {
            return false;
        }

        var range = skill.m_bFullMap && game.GetMapTemplet() is { } map ? map.m_fMaxX - map.m_fMinX : skill.m_fRange;
        return Math.Abs(m_UnitSyncData.m_PosX - game.GetShipSkillDragPosX()) <= range / 2;
    }

    /// <summary>The last buff that sets a channel wins.</summary>
    Color OwnTint()
    {
        var frame = m_UnitFrameData;
        var tint = new Color(frame.m_ColorR.GetNowValue(), frame.m_ColorG.GetNowValue(), frame.m_ColorB.GetNowValue());
        foreach (var buff in frame.m_dicBuffData.Values)
        {
            if (buff.m_ZVMBuffTemplet is { } look)
            {
                tint = IsOwn(buff)
                    ? Replace(tint, look.m_MasterColorR, look.m_MasterColorG, look.m_MasterColorB)
                    : Replace(tint, look.m_ColorR, look.m_ColorG, look.m_ColorB);
            }
        }

        return tint;

        static Color Replace(Color tint, float red, float green, float blue) =>
            new(red == KeepChannel ? tint.R : red, green == KeepChannel ? tint.G : green, blue == KeepChannel ? tint.B : blue);
    }
}
