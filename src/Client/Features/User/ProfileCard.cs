/*
 * Fills the widgets of one profile card from data that the caller hands over; the card keeps no
 * player data itself. Init comes first, because it prepares the slots that the other methods fill.
 * After that each method sets its own part, so a caller can refresh the face, guild, arena
 * standing or a single emblem without touching the rest.
 */
namespace Veltrane.Client;

/// <summary>What one sees of a player: face, name, guild, arena tier, emblems and a squad. The own card and everybody else's are this one.</summary>
public sealed class ProfileCard : Component
{
    public Image m_imgFace = null!;
    public ZVCUISlotProfile m_slot = null!;
    public Label m_lbName = null!;
    public Label m_lbLevel = null!;
    public Label m_lbCode = null!;
    public SceneObject m_objGuild = null!;
    public ZVCUIGuildBadge m_badge = null!;
    public Label m_lbGuild = null!;
    public Image m_imgTierBG = null!;
    public ZVCUILeagueTier m_tier = null!;
    public Label m_lbTier = null!;
    public Label m_lbScore = null!;
    public List<ZVCUISlot> m_lstEmblem = [];
    public ShownSquad m_squad = null!;

    public void Init()
    {
        m_slot.Init();
        m_lstEmblem.ForEach(static slot => slot.Init());
        // The position in the list becomes the slot's place, starting at 0, so reordering
        // m_lstUnit moves the units on the card.
        foreach (var (place, slot) in m_squad.m_lstUnit.Index())
        {
            slot.Init(place);
        }
    }

    public void Show(ZVMCommonProfile person)
    {
        ShowFace(person);
        m_lbName.Text = person.nickname ?? "";
        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_FRIEND_INFO_LEVEL_ONE_PARAM", person.level);
        m_lbCode.Text = ZVCUtilString.GetFriendCode(person.friendCode);
    }

    public void ShowFace(ZVMCommonProfile person)
    {
        m_slot.SetProfiledata(person, null);
        m_imgFace.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(
            ZVCResourceUtility.eUnitResourceType.FACE_CARD,
            person.mainUnitId,
            person.mainUnitSkinId
        );
    }

    /// <param name="guildUid">0 for none.</param>
    public void ShowGuild(long guildUid, long badgeId, string? name)
    {
        // The id alone decides whether the block shows. A guild with a null name shows an empty
        // label.
        m_objGuild.SetActive(guildUid > 0);
        m_badge.SetData(badgeId);
        m_lbGuild.Text = name ?? "";
    }

    internal void Show(ArenaStanding standing)
    {
        m_tier.SetUI(standing.Tier);
        // Without a tier the label is blank, but the score is still written. N0 groups the digits
        // by the current culture, so 12345 may read 12,345.
        m_lbTier.Text = standing.Tier?.GetLeagueName() ?? "";
        m_lbScore.Text = $"{standing.Score:N0}";
        m_imgTierBG.Color = standing.GameType == ZVM_GAME_TYPE.NGT_ASYNC_PVP ? Palette.GradeSR : Palette.Info;
    }

    /// <summary>An id that is no item's leaves the place empty.</summary>
    /// <param name="onClick">None: the emblem explains itself.</param>
    public void ShowEmblem(int place, int itemID, long count, ZVCUISlot.OnClick? onClick = null)
    {
        // The place is an index into m_lstEmblem, and one outside the list throws.
        var slot = m_lstEmblem[place];
        // Both 0 and a positive id without an item templet lead to the empty branches below.
        if (itemID > 0 && ZVMItemManager.GetItemMiscTempletByID(itemID) is not null)
        {
            slot.SetMiscItemData(
                itemID,
                count,
                bShowName: false,
                bShowCount: true,
                bEnableLayoutElement: false,
                onClick ?? slot.OpenItemBox
            );
        }
        else if (onClick is null)
        {
            slot.SetEmpty();
        }
        else
        {
            // With a handler the empty place receives it too, so a click there can still reach the
            // caller, for instance to choose an emblem.
            slot.SetEmptyMaterial(onClick);
        }
    }
}
