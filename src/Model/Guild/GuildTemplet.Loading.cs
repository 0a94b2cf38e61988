/*
 * Fills a GuildTemplet from the Lua table that the caller has opened. LoadFromLua reads the plain
 * numbers itself and leaves each nested table to a helper, which opens it, reads it and closes it
 * on return, so that the next read starts from the outer table again. Hour columns go into private
 * fields first, from which the Reset methods derive the public spans. Range checks wait for
 * Validate; only mail texts are checked here.
 */
namespace Veltrane.Model;

// Reads the rules from the open table of the constants.
public sealed partial class GuildTemplet
{
    public void LoadFromLua(ZVMLua lua)
    {
        LoadCreation(lua);
        closingDelayHour = lua.GetInt32("ClosingDelayHour");
        // Must follow the read of closingDelayHour, which it converts: 24 becomes a span of one
        // day. The hours stay stored, so this call can also undo CheatClosingDelaySpan.
        ResetClosingDelaySpan();
        AttendanceExp = lua.GetInt32("AttendanceExp");
        exitPenaltyHour = lua.GetInt32("ExitPenaltyHour");
        ResetExitPenaltyDuration();
        MaxJoinRequestCount = lua.GetInt32("MaxJoinRequestCount");
        MaxInviteCount = lua.GetInt32("MaxInviteCount");
        MaxStaffCount = lua.GetInt32("MaxStaffCount");
        DailyDonationCount = lua.GetInt32("DailyDonationCount");
        WelfarePointBuyAmount = lua.GetInt32("WelfarePointBuyAmount");
        WelfarePointBuyLimit = lua.GetInt32("WelfarePointBuyLimit");
        WelfarePointPrice = lua.GetInt32("WelfarePointPrice");
        ChatComplainCountToBlock = lua.GetInt32("ChatComplainCountToBlock");
        ChatAutoBlockHour = lua.GetInt32("ChatAutoBlockHour");
        LoadMasterMigration(lua);
        LoadMailTexts(lua);
        LoadChatTexts(lua);
        LoadFirstJoinReward(lua);
    }

    static MailText LoadMailText(ZVMLua lua, string prefix)
    {
        // The prefix picks two columns: "Ban" reads BanTitle and BanMessage. A null text becomes
        // empty, so both cases end in the same error, and the text is returned either way.
        var text = new MailText(lua.GetString(prefix + "Title") ?? "", lua.GetString(prefix + "Message") ?? "");
        if (text.Title.Length == 0 || text.Message.Length == 0)
        {
            ZVMTempletError.Add($"[Guild] mail text is empty. prefix:{prefix}");
        }

        return text;
    }

    void LoadCreation(ZVMLua lua)
    {
        // The using declaration keeps the table open to the end of the method, so ReqMiscItems is
        // read while Creation is open.
        using var creation = lua.OpenTable("Creation", "Creation table open failed.");
        var userMinLevel = lua.GetInt32("UserMinLevel");
        var items = lua.ReadRows(
            "ReqMiscItems",
            "reqMiscItems table open failed",
            static row => new MiscItemUnit(row.GetInt32("ItemId"), row.GetInt32("ItemCount"))
        );
        // Replaces the whole record; its items have no Templet until Join looks them up.
        Creation = new(userMinLevel, [.. items]);
    }

    void LoadMasterMigration(ZVMLua lua)
    {
        using var table = lua.OpenTable("MasterMigration", "MasterMigration table open failed.");
        MasterMigration = new(
            TimeSpan.FromDays(lua.GetInt32("ReceiverPrecondition_LoginDays")),
            TimeSpan.FromDays(lua.GetInt32("AutoMigrationDuration_LoginDays"))
        );
    }

    void LoadMailTexts(ZVMLua lua)
    {
        using var table = lua.OpenTable("NotifyMailText", "NotifyMailText table open failed.");
        PromotionMailText = LoadMailText(lua, "Promotion");
        DemotionMailText = LoadMailText(lua, "Demotion");
        MasterMigrationMailText = LoadMailText(lua, "MasterMigration");
        BanMailText = LoadMailText(lua, "Ban");
        AutoMigrationNewMasterMailText = LoadMailText(lua, "AutoMigrationNewMaster");
        AutoMigrationOldMasterMailText = LoadMailText(lua, "AutoMigrationOldMaster");
    }

    void LoadChatTexts(ZVMLua lua)
    {
        using var table = lua.OpenTable("NotifyChatText", "NotifyChatText table open failed.");
        // A null text becomes empty here and is reported later by Validate.
        SystemChatJoin = lua.GetString("MessageJoin") ?? "";
        SystemChatExit = lua.GetString("MessageExit") ?? "";
        SystemChatBan = lua.GetString("MessageBan") ?? "";
        SystemChatPromotion = lua.GetString("MessagePromotion") ?? "";
        SystemChatLevelUp = lua.GetString("MessageLevelUp") ?? "";
        SystemChatMasterMigration = lua.GetString("MessageMasterMigration") ?? "";
    }

    void LoadFirstJoinReward(ZVMLua lua)
    {
        using var table = lua.OpenTable("FirstJoinReward", "FirstJoinReward table opend failed.");
        FirstJoinMiscItemId = lua.GetInt32("MiscItemId");
        FirstJoinMiscItemCount = lua.GetInt32("MiscItemCount");
        FirstJoinPostTitle = lua.GetString("PostTitle") ?? "";
        FirstJoinPostContent = lua.GetString("PostContent") ?? "";
        FirstJoinPostExpireDay = lua.GetInt32("PostExpireDay");
    }
}
