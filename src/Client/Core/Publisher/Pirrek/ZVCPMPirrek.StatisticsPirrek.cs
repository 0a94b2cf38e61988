/*
 * Tells the regional publisher's program who the player is and which steps the player has reached.
 * OnLoginSuccessToVT, OnFirstEpisodeClear and OnUserLevelUp each build a JSON object from the user
 * data and hand its text to GQSDK. The login also stores the publisher's id in s_PirrekUserID,
 * which the two later reports read, so before a login, or after Forget, they carry an empty
 * GameUid. Client actions take another path: LogClientActionForPublisher turns them into event
 * names and SendGameEventLog passes those on.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Veltrane.Client;

public sealed partial class ZVCPMPirrek
{
    /// <summary>The publisher follows how far players get, and who they are in the game.</summary>
    public sealed class StatisticsPirrek : ZVCPMStatistics
    {
        /// <summary>
        /// Item id under which BalanceOf looks up the amount that is reported as Balance.
        /// </summary>
        const int PaidCurrency = ZVMMain.IMI_PACKAGE_MEDAL;

        /// <summary>The publisher's own id of the player.</summary>
        static string s_PirrekUserID = "";

        /// <summary>
        /// Without this, reports made after a change of player would still carry the previous
        /// player's id until the next login answer.
        /// </summary>
        [DropsPlayer]
        public static void Forget() => s_PirrekUserID = "";

        public override void OnLoginSuccessToVT(ZVMPacket_JOIN_LOBBY_ACK res)
        {
            // The pattern refuses a null answer as well as one without user data. Nothing is sent
            // then, and s_PirrekUserID keeps its value.
            if (res is not { userData: { } user })
            {
                return;
            }

            // An answer without the publisher's data overwrites an earlier id with an empty one,
            // so a stale id is not reported for this player.
            s_PirrekUserID = res.pirrekUserData?.userId ?? "";
            // Zero stands for no guild, whether the guild data is missing or holds 0, and becomes
            // an empty PartyName below.
            var guild = res.privateGuildData?.guildUid ?? 0;
            JsonObject role = new()
            {
                ["GameUid"] = s_PirrekUserID,
                ["RoleId"] = TextOf(user.m_UserUID),
                ["RoleLevel"] = TextOf(user.m_UserLevel),
                ["ServerId"] = ZVCDownloadConfig.s_ServerID,
                ["ServerName"] = ZVCDownloadConfig.s_ServerName,
                ["GameName"] = user.m_UserNickName,
                ["Balance"] = BalanceOf(user),
                ["PartyName"] = guild == 0 ? "" : TextOf(guild),
                ["VipLevel"] = 0,
                ["RoleCreateTime"] = CreationOf(user),
            };
            // StartGame takes the player's name as GameName, whereas the two doSetExtData reports
            // name it RoleName; keep the keys apart when sharing code.
            GQSDK.Instance.StartGame(role.ToJsonString());
        }

        /// <summary>
        /// The publisher hears of "CreateRole" here, when the first episode is cleared, and not at
        /// login. The user comes from the scene manager, and without one nothing is sent.
        /// </summary>
        public override void OnFirstEpisodeClear()
        {
            if (ZVCScenManager.CurrentUserData() is not { } user)
            {
                return;
            }

            JsonObject role = new()
            {
                ["GameUid"] = s_PirrekUserID,
                ["RoleId"] = TextOf(user.m_UserUID),
                ["RoleName"] = user.m_UserNickName,
                ["RoleLevel"] = TextOf(user.m_UserLevel),
                ["ServerId"] = ZVCDownloadConfig.s_ServerID,
                ["ServerName"] = ZVCDownloadConfig.s_ServerName,
                ["PushInfo"] = "",
                ["Balance"] = BalanceOf(user),
                ["PartyName"] = "",
                ["VipLevel"] = 0,
                ["RoleCreateTime"] = CreationOf(user),
            };
            GQSDK.Instance.doSetExtData(role.ToJsonString(), "CreateRole");
        }

        /// <summary>
        /// Reports the level it is given instead of user.m_UserLevel, so the result does not depend
        /// on whether the user data has been raised yet.
        /// </summary>
        public override void OnUserLevelUp(int newUserLevel)
        {
            if (ZVCScenManager.CurrentUserData() is not { } user)
            {
                return;
            }

            Log.Debug("OnUserLevelUp");
            JsonObject role = new()
            {
                ["RoleId"] = TextOf(user.m_UserUID),
                ["RoleName"] = user.m_UserNickName,
                ["RoleLevel"] = TextOf(newUserLevel),
                ["GameUid"] = s_PirrekUserID,
                ["ServerId"] = ZVCDownloadConfig.s_ServerID,
                ["ServerName"] = ZVCDownloadConfig.s_ServerName,
                ["Balance"] = BalanceOf(user),
                ["PartyName"] = ZVCGuildManager.MyGuildData?.name ?? "",
                ["VipLevel"] = 0,
                ["PushInfo"] = "",
            };
            GQSDK.Instance.doSetExtData(role.ToJsonString(), "RoleLevelUp");
        }

        /// <summary>
        /// The data is the bare text true or false here, not a role object. OnPatchEnd must follow
        /// to take the flag back.
        /// </summary>
        public override void OnPatchStart() => GQSDK.Instance.doSetExtData("true", "setResExtracting");

        public override void OnPatchEnd() => GQSDK.Instance.doSetExtData("false", "setResExtracting");

        /// <summary>
        /// Translates an action into the publisher's event name; an action without a name yields
        /// null and is not sent. The key matters for DungeonGameClear alone: 1005 gives newfight2,
        /// while 1008 gives null.
        /// </summary>
        protected override void LogClientActionForPublisher(eClientAction funnelPosition, int key, string? data)
        {
            var eventID = funnelPosition switch
            {
                eClientAction.AppStart => "start",
                eClientAction.Patch_TagGetFailed => "failregion",
                eClientAction.Patch_TagProvided => "region",
                eClientAction.Patch_DownloadAvailable => "checkupdate",
                eClientAction.Patch_DownloadStart => "startupdate",
                eClientAction.Patch_DownloadComplete => "endupdate",
                eClientAction.TryLoginToGameServer => "entergame",
                eClientAction.Login_ShowNotice => "notice",
                eClientAction.PlayerNameChanged => "rolename",
                eClientAction.DungeonGameClear => key switch
                {
                    1004 => "newfight1",
                    1005 => "newfight2",
                    1006 => "newfight3",
                    1007 => "newfight4",
                    _ => null,
                },
                _ => null,
            };
            if (eventID is not null)
            {
                SendGameEventLog(eventID, null);
            }
        }

        static void SendGameEventLog(string eventID, string? remark)
        {
            Log.Debug("Send GameEventLog eventID : " + eventID + ", remark : " + remark);
            GQSDK.Instance.printGameEventLog(eventID, remark);
        }

        /// <summary>
        /// The invariant culture keeps the text the same whatever the device's regional settings
        /// are.
        /// </summary>
        static string TextOf(long number) => number.ToString(CultureInfo.InvariantCulture);

        /// <summary>
        /// A player who holds none of the item may have no entry for it, which counts as 0.
        /// </summary>
        static long BalanceOf(ZVMUserData user) => user.m_InventoryData.GetItemMisc(PaidCurrency)?.TotalCount ?? 0;

        /// <summary>Unix seconds as the publisher keeps them: a single-precision number, some minutes off.</summary>
        static long CreationOf(ZVMUserData user) => (long)(float)ZVMTime.ToUnixTime(user.m_ZVMUserDateData.m_RegisterTime);
    }
}
