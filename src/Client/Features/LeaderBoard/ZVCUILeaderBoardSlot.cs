/*
 * Draws one row of a ranking for either a player or a guild, with the same labels serving both.
 * SetData stores the row, sets rank, score and the parts that fit its kind, and then goes on to
 * SetUser, SetGuild or SetEmpty. Init runs once beforehand and binds handlers that read m_slotData
 * at the time of the touch, so a slot can be given new rows without being bound again. A click
 * asks the server for the profile of whoever stands in the row.
 */
using static Veltrane.Model.LeaderBoardType;

namespace Veltrane.Client;

/// <summary>A company or a guild in a ranking.</summary>
public sealed class ZVCUILeaderBoardSlot : Component
{
    /// <summary>The field of the first three places, behind the rank.</summary>
    public Image m_imgMyRankIcon = null!;
    public Label m_lbRank = null!;
    public Image m_imgPoint = null!;
    public Label m_lbPoint = null!;
    public ZVCUIComStateButton m_btn = null!;

    /// <summary>Marks the player's own row among the others.</summary>
    public SceneObject m_objMyRank = null!;
    public Label m_lbLevel = null!;
    public Label m_lbName = null!;
    public Label m_lbFriendCode = null!;
    public ZVCUISlotProfile m_mainUnitSlot = null!;

    /// <summary>The guild of a company.</summary>
    public SceneObject m_objGuild = null!;
    public ZVCUIGuildBadge m_BadgeUI = null!;
    public Label m_lbGuildName = null!;

    /// <summary>These are for guilds in place of a picture and a guild.</summary>
    public ZVCUIGuildBadge m_guildBadge = null!;
    public SceneObject m_objMasterName = null!;
    public Label m_lbMasterName = null!;
    public SceneObject m_objMemberCount = null!;
    public Label m_lbMemberCount = null!;

    /// <summary>
    /// Begins as an empty row rather than null, so GuildUid and the handlers can read it before the
    /// first SetData.
    /// </summary>
    LeaderBoardSlotData m_slotData = new();
    Action? m_dOnDragBegin;

    /// <summary>
    /// 0 stands for no guild, whether the data is missing or its uid is 0.
    /// </summary>
    long GuildUid => m_slotData.GuildData?.guildUid ?? 0;

    public void Init()
    {
        m_mainUnitSlot.Init();
        ZVCUtil.SetBindFunction(m_btn, OnClick);
        // Added here and not in SetData, as each Add would leave one more handler on a slot that
        // is filled again. Presses on guild rows are not reported.
        m_btn.PointerDown.Add(_ =>
        {
            if (!m_slotData.bIsGuild)
            {
                m_dOnDragBegin?.Invoke();
            }
        });
    }

    /// <param name="onDragBegin">The player is about to scroll the list that the row stands in.</param>
    public void SetData(LeaderBoardSlotData data, int boardCriteria, Action? onDragBegin, bool bUsePercentRank, bool bShowMyRankIcon)
    {
        (m_slotData, m_dOnDragBegin) = (data, onDragBegin);
        Object.Name = $"Rank{data.rank}";
        // Rank and score are written before the check for an empty row, because SetEmpty
        // overwrites both with a dash.
        SetRank(data.rank, bUsePercentRank);
        m_lbPoint.Text = data.score;
        ZVCUtil.SetImageSprite(m_imgPoint, ZVCUtil.GetLeaderBoardPointIcon(data.boardType, boardCriteria), bDisableIfSpriteNull: true);
        // A player's row shows the picture and, if there is one, the guild; a guild's row shows
        // its badge, master and member count instead.
        m_mainUnitSlot.Object.SetActive(!data.bIsGuild);
        m_guildBadge.Object.SetActive(data.bIsGuild && GuildUid > 0);
        m_objGuild.SetActive(!data.bIsGuild && GuildUid > 0);
        m_objMasterName.SetActive(data.bIsGuild);
        m_objMemberCount.SetActive(data.bIsGuild);
        // Which uid decides depends on the kind of row: a player without a guild is still a full
        // row, a guild row without a guild uid is empty.
        if (data.bIsGuild ? GuildUid == 0 : data.userUid == 0)
        {
            SetEmpty();
        }
        else if (data.bIsGuild)
        {
            SetGuild(data, bShowMyRankIcon);
        }
        else
        {
            SetUser(data, bShowMyRankIcon);
        }
    }

    void SetRank(int rank, bool isPercent)
    {
        // A percentage gets no medal, as 3% is not third place: rank 3 reads "3%" in the normal
        // colour, or "3" in ink colour over its medal. Below 1 it is a dash in both modes.
        var medal = isPercent ? null : ZVCUtil.GetRankIcon(rank);
        m_lbRank.Text =
            rank < 1 ? "-"
            : isPercent ? $"{rank}%"
            : $"{rank}";
        m_lbRank.Color = medal is null ? Palette.Text : Palette.Ink;
        ZVCUtil.SetImageSprite(m_imgMyRankIcon, medal, bDisableIfSpriteNull: true);
    }

    void SetUser(LeaderBoardSlotData data, bool bShowMyRankIcon)
    {
        // With no user data loaded the comparison with null is true, so everyone counts as an
        // opponent and no row is marked as the player's own.
        var isOpponent = data.userUid != ZVCScenManager.CurrentUserData()?.m_UserUID;
        SetLevel(data.level);
        m_lbName.Text = ZVCUtilString.GetUserNickname(data.nickname, isOpponent);
        m_lbFriendCode.Text = ZVCUtilString.GetFriendCode(data.friendCode, isOpponent);
        m_objMyRank.SetActive(bShowMyRankIcon && !isOpponent);
        m_mainUnitSlot.SetProfiledata(data.mainUnitId, data.mainUnitSkinId, data.frameID, null);
        m_BadgeUI.SetData(data.GuildData?.badgeId ?? 0, isOpponent);
        m_lbGuildName.Text = ZVCUtilString.GetUserGuildName(data.GuildData?.guildName, isOpponent);
    }

    void SetGuild(LeaderBoardSlotData data, bool bShowMyRankIcon)
    {
        // A player without a guild sees each guild as an opponent, by the same comparison with
        // null.
        var isOpponent = GuildUid != ZVCGuildManager.MyGuildData?.guildUid;
        SetLevel(data.level);
        // GuildData cannot be null here: GuildUid would then be 0 and SetData would have chosen
        // SetEmpty.
        m_guildBadge.SetData(data.GuildData!.badgeId, isOpponent);
        m_lbName.Text = ZVCUtilString.GetUserGuildName(data.GuildData.guildName, isOpponent);
        // Guilds have no friend code; without this, the code of a player shown earlier in the slot
        // would stay.
        m_lbFriendCode.Text = "";
        m_objMyRank.SetActive(bShowMyRankIcon && !isOpponent);
        // In a guild row the nickname is that of the master and the level is the guild's, from
        // which the member limit below is taken.
        m_lbMasterName.Text = ZVCUtilString.GetUserNickname(data.nickname, isOpponent);
        m_lbMemberCount.Text = $"{data.memberCount}/{ZVCGuildManager.GetMaxGuildMemberCount(data.level)}";
    }

    void SetLevel(int level)
    {
        m_lbLevel.Object.SetActive(level > 0);
        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", level);
    }

    /// <summary>Nobody has taken this place.</summary>
    void SetEmpty()
    {
        // Writes the labels of both kinds without asking which it is; SetData has already hidden
        // those that do not belong.
        m_lbRank.Text = m_lbPoint.Text = m_lbName.Text = m_lbMasterName.Text = m_lbMemberCount.Text = "-";
        m_lbFriendCode.Text = "";
        m_lbLevel.Object.SetActive(false);
        m_objMyRank.SetActive(false);
        m_mainUnitSlot.SetProfiledata(0, 0, 0, null);
    }

    void OnClick()
    {
        // Only these kinds of board answer a click; a row of any other type does nothing.
        if (m_slotData.boardType is not (BT_ACHIEVE or BT_SHADOW or BT_FIERCE or BT_GUILD or BT_TIMEATTACK))
        {
            return;
        }

        if (m_slotData.bIsGuild)
        {
            // An empty place has uid 0 and sends no request, for guilds as for players.
            if (GuildUid != 0)
            {
                ZVCPacketSender.Send_ZVMPacket_GUILD_DATA_REQ(GuildUid);
            }
        }
        else if (m_slotData.userUid != 0)
        {
            // A fierce ranking opens the player's fierce profile, the other rankings the general
            // one with the normal deck.
            if (m_slotData.boardType == BT_FIERCE)
            {
                ZVCPacketSender.Send_ZVMPacket_FIERCE_PROFILE_REQ(m_slotData.userUid, bForce: true);
            }
            else
            {
                ZVCPacketSender.Send_ZVMPacket_USER_PROFILE_INFO_REQ(m_slotData.userUid, ZVM_DECK_TYPE.NDT_NORMAL);
            }
        }
    }
}
