namespace Veltrane.Client;

/// <summary>Slides in at one side when a unit uses a skill: its face behind the HUD, its name and the skill's above.</summary>
public sealed class ZVCSkillCutInSide
{
    string m_MidEffectName = "";
    string m_FrontEffectName = "";

    // Made at the first play, and kept for the battle.
    EffectHandle m_SkillCutInMID;
    EffectHandle m_SkillCutInFRONT;

    public void Load(List<ZVCASEffect> listEffectLoadTemp, string midEffectName, string frontEffectName)
    {
        (m_MidEffectName, m_FrontEffectName) = (midEffectName, frontEffectName);
        var pool = ZVCScenManager.GetScenManager()?.GetObjectPool();
        foreach (var name in (ReadOnlySpan<string>)[midEffectName, frontEffectName])
        {
            if (pool?.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASEffect, name, name, bAsync: true) is ZVCASEffect effect)
            {
                listEffectLoadTemp.Add(effect);
            }
        }
    }

    public void Play(ZVCEffectManager cZVCEffectManager, Sprite? faceSprite, string unitName, string skillName)
    {
        var mid = Make(ref m_SkillCutInMID, m_MidEffectName, ZVM_EFFECT_PARENT_TYPE.NEPT_NUM_GAME_BATTLE_EFFECT);
        var front = Make(ref m_SkillCutInFRONT, m_FrontEffectName, ZVM_EFFECT_PARENT_TYPE.NEPT_NUF_AFTER_HUD_EFFECT);
        cZVCEffectManager.StopCutInEffect();
        Part<SpriteRenderer>(mid, "RENDER_GROUP/RENDER_CAM_CUTIN_PORTRAIT/SPRITE_PORTRAIT")?.Sprite = faceSprite;
        Part<Label>(front, "DESC/POS_TEXT_CHA_NAME/OFFSET_TEXT_CHA_NAME/TEXT_CHA_NAME")?.Text = unitName;
        Part<Label>(front, "DESC/POS_TEXT_SPELL_NAME/OFFSET_TEXT_SPELL_NAME/TEXT_SPELL_NAME")?.Text = skillName;
        mid?.ReStart();
        front?.ReStart();

        ZVCASEffect? Make(ref EffectHandle kept, string name, ZVM_EFFECT_PARENT_TYPE layer)
        {
            if (kept.Effect is null)
            {
                kept = new(cZVCEffectManager.UseEffect(0, name, name, layer, 0, 0, 0, bAutoDie: false, animName: "BASE", bNotStart: true));
            }

            return kept.Effect;
        }
    }

    public void Stop()
    {
        m_SkillCutInMID.Effect?.Stop();
        m_SkillCutInFRONT.Effect?.Stop();
    }

    static T? Part<T>(ZVCASEffect? effect, string path)
        where T : Component => effect?.m_EffectInstant?.Find(path)?.GetComponent<T>();
}
