/*
 * Keeps the rows of scripted scenes grouped by scene ID and checks whether an actor can perform
 * them. LoadFromLua fills the shared dictionary; before that, and after Drop, Find gives null and
 * CanPlayAnimEvent answers false. ZVCAnimationInstance plays such rows and uses GetAnimationType
 * to turn their text into movements.
 */
namespace Veltrane.Client;

/// <summary>The scripted scenes by their ID. Whoever needs them loads them.</summary>
public static class ZVCAnimationEventManager
{
    static Dictionary<string, List<ZVCAnimationEventTemplet>> m_dicEventSet = [];

    public static bool DataExist => m_dicEventSet.Count > 0;

    public static bool LoadFromLua()
    {
        // GroupBy keeps the table's order within a scene and does not sort by start time. That
        // order matters, because ZVCAnimationInstance.Update walks the list backwards.
        m_dicEventSet = ZVMTempletLoader
            .LoadCommonPath("AB_SCRIPT", "LUA_ANIMATION_EVENT_TEMPLET", "ANIMATION_EVENT_TEMPLET", ZVCAnimationEventTemplet.LoadFromLua)
            .GroupBy(static row => row.Key)
            .ToDictionary(static set => set.Key, static set => set.ToList());
        return true;
    }

    /// <summary>
    /// Hands out the stored list itself, so a caller that changes it changes the scene for others
    /// too.
    /// </summary>
    public static List<ZVCAnimationEventTemplet>? Find(string strID) => m_dicEventSet.GetValueOrDefault(strID);

    public static bool IsEmotionOnly(List<ZVCAnimationEventTemplet> lstAnim) =>
        lstAnim.TrueForAll(static row => row.m_AniEventType == AnimationEventType.PLAY_EMOTION);

    public static bool CanPlayAnimEvent(IZVCAnimationActor? actor, string animEventID) => CanPlayAnimEvent(actor, Find(animEventID));

    /// <summary>Whether the actor has every movement that the rows ask for.</summary>
    public static bool CanPlayAnimEvent(IZVCAnimationActor? actor, List<ZVCAnimationEventTemplet>? lstAnim) =>
        actor is not null
        && lstAnim is not null
        && lstAnim.TrueForAll(row =>
            row.m_AniEventType switch
            {
                AnimationEventType.ANIMATION_SPINE => actor.CanPlaySpineAnimation(GetAnimationType(row.m_StrValue)),
                AnimationEventType.ANIMATION_NAME_SPINE => actor.CanPlaySpineAnimation(row.m_StrValue),
                AnimationEventType.ANIMATION_ANIMATOR => actor.Animator?.HasState(row.m_StrValue) == true,
                _ => true,
            }
        );

    /// <summary>An unknown name is reported, and stands for a movement that nobody has.</summary>
    public static ZVCASUIUnitIllust.eAnimation GetAnimationType(string aniName)
    {
        // The match is case-sensitive.
        if (Enum.TryParse<ZVCASUIUnitIllust.eAnimation>(aniName, out var animation))
        {
            return animation;
        }

        LogOnce.Error($"Animation events name the unknown movement '{aniName}'");
        return ZVCASUIUnitIllust.eAnimation.NONE;
    }

    /// <summary>
    /// Only the dictionary is emptied; a list already handed out keeps its rows, so a running scene
    /// can go on.
    /// </summary>
    [DropsTables]
    static void Drop() => m_dicEventSet.Clear();
}
