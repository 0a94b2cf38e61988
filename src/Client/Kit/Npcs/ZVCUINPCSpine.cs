/*
 * Joins an illustration to the lines of its person. Init has to be called first: it hooks up touch
 * and drag and reads the idle interval, and until then OnFrame does nothing. PlayAni draws a row
 * for an action, moves the figure and voices the row; each animation sets the idle wait back to
 * zero. The talk box is opened on demand by OpenTalk and given back by CloseTalk, at the latest
 * when the component is destroyed.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Stands on the touch area of somebody's illustration: greets, answers touches, and talks when left alone.</summary>
public abstract class ZVCUINPCSpine : ZVCUINPCBase
{
    ZVCComUITalkBox? m_talkBox;
    ZVCAssetInstanceData? m_talkInstance;
    bool m_bUseIdleAni;
    float m_fIdleIntervalTime;
    float m_fIdleWaitTime;

    public SkeletonGraphic? m_spUnitIllust;
    public bool m_bUseTouch = true;
    public bool m_bUseDrag;
    public SceneObject? m_trTalk_L;
    public SceneObject? m_trTalk_R;

    /// <summary>
    /// A row's animation is played only if its text parses as one of these, case included, so a new
    /// animation needs a member here.
    /// </summary>
    public enum AnimationType
    {
        NOANI,
        IDLE,
        DESPAIR,
        HATE,
        LAUGH,
        PRIDE,
        SERIOUS,
        START,
        SURPRISE,
        TOUCH,
        TOUCH2,
        THANKS,
    }

    /// <summary>A drag on the figure moves the scene's camera, as one on the background does.</summary>
    protected virtual bool PansScene => false;

    public override void Init(bool bUseIdleAnimation = true)
    {
        if (m_spUnitIllust is not null && m_bUseTouch)
        {
            Illustrations.AnswerTouch(m_spUnitIllust, Illustrations.TriggersOf(Object), TouchIllust);
        }

        // Has to come after the touch, because AnswerTouch clears the triggers before it adds its
        // own and would take the drag away.
        if (m_spUnitIllust is not null && m_bUseDrag && PansScene)
        {
            Illustrations.TriggersOf(Object).Add(PointerEventKind.Drag, ZVCSystemEvent.UI_SCEN_BG_DRAG);
        }

        // One random idle row sets the interval for them all. Without such a row it is 0, and
        // below 1 second idle talk stays off.
        m_fIdleIntervalTime = GetNPCTemplet(NPC_ACTION_TYPE.IDLE)?.m_ConditionValue ?? 0;
        m_bUseIdleAni = bUseIdleAnimation && m_fIdleIntervalTime >= 1;
    }

    public void TouchIllust() => PlayAni(HasAction(NPC_ACTION_TYPE.TOUCH) ? NPC_ACTION_TYPE.TOUCH : NPC_ACTION_TYPE.NONE);

    public override void PlayAni(NPC_ACTION_TYPE actionType, bool bMute = false)
    {
        if (GetNPCTemplet(actionType) is not { } row)
        {
            return;
        }

        // The figure moves whether or not the voice follows: the voice may still be held back by
        // its cool time, and a mute call also cuts off the line that is playing.
        PlayAni(row.m_AnimationName);
        if (bMute)
        {
            StopVoice();
        }
        else
        {
            PlayVoice(
                NPCType,
                row,
                bShowCaption: actionType is NPC_ACTION_TYPE.START or NPC_ACTION_TYPE.TOUCH or NPC_ACTION_TYPE.ENTER_BASE
            );
        }
    }

    /// <param name="animationName">Of an <see cref="AnimationType"/>.</param>
    public void PlayAni(string animationName)
    {
        // A name that is listed but missing from the skeleton still gets through; PlayOnce then
        // goes straight to the idle loop.
        if (Enum.TryParse<AnimationType>(animationName, out _) && m_spUnitIllust?.State is not null)
        {
            m_spUnitIllust.PlayOnce(animationName, Illustrations.Idle);
            ResetIdleWaitTime();
        }
    }

    public bool HasAnimation(string animName) => m_spUnitIllust.HasAnimation(animName);

    public void ResetIdleWaitTime() => m_fIdleWaitTime = 0;

    public override void OpenTalk(bool bLeft, ZVC_UI_TALK_BOX_DIR dir, string talk, float fadeTime = 0)
    {
        // The instance is kept from one talk to the next and only moved to the side that is
        // wanted.
        m_talkInstance ??= ZVCAssetResourceManager.OpenInstance<Layout>("ab_ui_talk_box", "AB_UI_TALK_BOX");
        m_talkBox = m_talkInstance?.m_Instant?.GetComponent<ZVCComUITalkBox>();
        if (m_trTalk_L is null && m_trTalk_R is null)
        {
            (m_trTalk_L, m_trTalk_R) = (Object.Parent?.Find("Root_Speach_Bubble_L"), Object.Parent?.Find("Root_Speach_Bubble_R"));
        }

        // Without a box or an anchor on the wanted side, the box is closed, so that an earlier
        // talk does not stay up with its old text.
        if (m_talkBox is null || (bLeft ? m_trTalk_L : m_trTalk_R) is not { } anchor)
        {
            CloseTalk();
            return;
        }

        m_talkBox.Object.SetParent(anchor, keepWorld: false);
        m_talkBox.Object.LocalPosition = Vector3.Zero;
        m_talkBox.Object.Show();
        m_talkBox.SetDir(dir);
        m_talkBox.SetText(talk, fadeTime);
    }

    public override void CloseTalk()
    {
        ZVCAssetResourceManager.CloseInstance(m_talkInstance);
        (m_talkInstance, m_talkBox) = (null, null);
    }

    protected override void OnFrame()
    {
        // While a voice plays the wait stands still and keeps what it has counted, so an idle line
        // does not cut in.
        if (!m_bUseIdleAni || ZVCSoundManager.IsPlayingVoice())
        {
            return;
        }

        m_fIdleWaitTime += Time.Delta;
        if (m_fIdleWaitTime > m_fIdleIntervalTime)
        {
            ResetIdleWaitTime();
            PlayAni(NPC_ACTION_TYPE.IDLE);
        }
    }

    protected override void OnDestroyed() => CloseTalk();
}
