using static Veltrane.Client.ZVCContentManager;
using static Veltrane.Model.EPISODE_CATEGORY;

namespace Veltrane.Client;

/// <summary>A category in the side column of the operation screen. It knows when it is offered, and when it is locked.</summary>
public sealed class OperationTab : Component
{
    SceneObject? unlockEffect;

    public EPISODE_CATEGORY Category;
    public ZVCUIComToggle Toggle = null!;
    public SceneObject EventDropBadge = null!;
    public SceneObject RedDot = null!;

    ContentsType Content => GetContentsType(Category);

    bool HasNoEpisode => ZVCUIOperationEPList.IsLockCategory(Category);

    bool IsLocked => !IsContentsUnlocked(Content) || (Category is EC_EVENT or EC_CHALLENGE && HasNoEpisode);

    bool IsOffered =>
        Category switch
        {
            EC_DAILY => IsTagOpen(SystemOpenTagType.EPISODE_TAB_DAILY),
            EC_VELTRANECASE => IsTagOpen(SystemOpenTagType.EPISODE_TAB_VELTRANECASE),
            EC_SIDESTORY => IsTagOpen(SystemOpenTagType.EPISODE_TAB_SIDESTORY),
            EC_FIELD => IsTagOpen(SystemOpenTagType.EPISODE_TAB_FIELD),
            EC_SUPPLY => IsTagOpen(SystemOpenTagType.EPISODE_TAB_SUPPLY)
                && ZVMEpisodeMgr.GetListZVMEpisodeTempletByCategory(EC_SUPPLY).Count > 0,
            EC_EVENT => IsTagOpen(SystemOpenTagType.EPISODE_TAB_EVENT)
                && !(IsLocked && ZVCPublisherModule.PublisherType == ZVCPublisherModule.ePublisherType.Pirrek),
            EC_CHALLENGE => IsTagOpen(SystemOpenTagType.EPISODE_TAB_CHALLENGE) && CheckContentStatus(Content, out _) != eContentStatus.Hide,
            _ => true,
        };

    public void Init(Action<EPISODE_CATEGORY> select)
    {
        Toggle.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetToggleValueChangedDelegate(
            Toggle,
            isOn =>
            {
                if (Toggle.m_bLock)
                {
                    SayWhyLocked();
                }
                else if (isOn)
                {
                    select(Category);
                }
            }
        );
    }

    public void Refresh(EPISODE_CATEGORY shown)
    {
        if (Category == shown && UnlockEffectRequired(Content))
        {
            RemoveUnlockedContent(Content, 0, bRemoveKey: true);
        }

        Object.SetActive(IsOffered);
        Toggle.SetLock(Category != shown && IsLocked, bForce: true);
        Toggle.Select(Category == shown, bForce: true, bImmediate: true);
        RedDot.SetActive(
            Category == EC_VELTRANECASE && !IsLocked && CheckNewVeltraneCase(ZVMEpisodeTemplet.Find(ZVC_SCEN_EPISODE.CasesEpisode))
        );
        var episodes = ZVMEpisodeMgr.GetListZVMEpisodeTempletByCategory(Category, bOnlyOpen: true);
        EventDropBadge.SetActive(!IsLocked && episodes.Exists(ZVMEpisodeMgr.CheckEpisodeHasEventDrop));

        RemoveEffect();
        if (Category is not (EC_MAINSTREAM or EC_SUPPLY or EC_CHALLENGE) && UnlockEffectRequired(Content))
        {
            unlockEffect = AddUnlockedEffect(Object);
        }
    }

    public void RemoveEffect()
    {
        unlockEffect?.Destroy();
        unlockEffect = null;
    }

    static bool IsTagOpen(SystemOpenTagType tag) => ZVMOpenTagManager.IsSystemOpened(tag);

    void SayWhyLocked()
    {
        if (HasNoEpisode && (Category == EC_EVENT || IsContentsUnlocked(Content)))
        {
            Prompts.Say("SI_TOAST_EP_CATEGORY_HAVE_NO_EVENT");
        }
        else
        {
            ShowLockedMessagePopup(Content);
        }
    }
}
