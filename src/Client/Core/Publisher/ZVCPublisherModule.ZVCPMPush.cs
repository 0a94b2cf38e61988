/*
 * Schedules local notifications by alarm group and keeps the time of each in the stored settings,
 * so that an unchanged time is not scheduled again. SetAlarm and UpdateAllLocalPush go through
 * SetLocalPush, which updates or clears a group. UpdateLocalPush compares the stored time with the
 * one from PushTimes, lets the edition's ReserveLocalPush schedule it and then stores it. Times
 * are ticks, and 0 stands for none. The player's options and user data must be present, or updates
 * have no effect.
 */
using System.Globalization;
using static Veltrane.Client.ZVC_GAME_OPTION_ALARM_GROUP;

namespace Veltrane.Client;

public abstract partial class ZVCPublisherModule
{
    /// <summary>Decides what the device notifies of while the game is closed, and when. An edition only schedules and cancels.</summary>
    public abstract class ZVCPMPush
    {
        const string LOCAL_PUSH = "LOCAL_PUSH";

        /// <summary>
        /// The groups that can be scheduled. Updating, clearing, listing and the ALLOW_ALL_ALARM
        /// button go by this list. A group added here also needs its name in TextOf, or its title
        /// and text stay empty.
        /// </summary>
        static readonly ZVC_GAME_OPTION_ALARM_GROUP[] groups =
        [
            WORLD_MAP_MISSION_COMPLETE,
            RESOURCE_SUPPLY_COMPLETE,
            PVP_POINT_COMPLETE,
            CRAFT_COMPLETE,
            LONG_TERM_NOT_CONNECTED_NOTIFY,
        ];

        /// <summary>
        /// Null until there is a scene manager; updates and the button are then skipped.
        /// </summary>
        static ZVCGameOptionData? Options => ZVCScenManager.GetScenManager()?.GetGameOptionData();

        public static string GetLocalPushTitle(ZVC_GAME_OPTION_ALARM_GROUP evtType) => TextOf(evtType, "TITLE");

        public static string GetLocalPushText(ZVC_GAME_OPTION_ALARM_GROUP evtType) => TextOf(evtType, "DESCRIPTION");

        /// <summary>The scheduled notifications that are still to come.</summary>
        public static List<LocalPushData> GetAllRegisteredPush() =>
            [
                .. groups
                    .Select(static group => new LocalPushData(group, new(GetRegistedNotifyTime(group))))
                    .Where(static push => !ZVCSynchronizedTime.IsFinished(push.reserveTime)),
            ];

        public abstract void Init();

        public virtual void ReRegisterPush() { }

        public virtual void ClearAllLocalPush() => Array.ForEach(groups, ClearLocalPush);

        /// <summary>
        /// Does not store the choice itself. For a group other than LONG_TERM_NOT_CONNECTED_NOTIFY,
        /// the option must already be on when allow is true, because UpdateLocalPush reads it again
        /// and otherwise schedules nothing. ALLOW_ALL_ALARM touches only the notification for long
        /// absence here.
        /// </summary>
        public void SetAlarm(ZVC_GAME_OPTION_ALARM_GROUP alarmGroup, bool allow)
        {
            if (IsValidType(alarmGroup))
            {
                SetLocalPush(alarmGroup, allow);
                UpdateAllAlarmButton();
            }
            else if (alarmGroup == ALLOW_ALL_ALARM && allow)
            {
                UpdateLocalPush(LONG_TERM_NOT_CONNECTED_NOTIFY, bForce: true);
            }
            else if (alarmGroup == ALLOW_ALL_ALARM)
            {
                ClearLocalPush(LONG_TERM_NOT_CONNECTED_NOTIFY);
            }
        }

        public void UpdateAllLocalPush()
        {
            if (Options is { } options)
            {
                Array.ForEach(groups, group => SetLocalPush(group, options.GetAllowAlarm(group)));
            }
        }

        /// <param name="bForce">Also where the time has moved earlier.</param>
        public void UpdateLocalPush(ZVC_GAME_OPTION_ALARM_GROUP type, bool bForce)
        {
            // An unknown group, a group that is not allowed or a missing user leaves the schedule
            // as it is; nothing is cancelled.
            if (!IsValidType(type) || !IsPossiblePush(type) || ZVCScenManager.CurrentUserData() is not { } user)
            {
                return;
            }

            var (registered, complete) = (GetRegistedNotifyTime(type), PushTimes.GetCompleteTime(type, user));
            // Nothing is under way that could complete, so an earlier notification must not
            // remain.
            if (complete == 0)
            {
                ClearLocalPush(type);
            }
            else if (bForce || registered < complete)
            {
                Log.Debug($"[로컬푸시 등록] Type : {type} Time : {new DateTime(registered)}, CurcompleteTime : {new DateTime(complete)}");
                // The time is stored only if the device accepts. After a refusal the old value
                // stays, so the next update tries again.
                if (ReserveLocalPush(new(complete), type))
                {
                    RegisterNotifiyTime(type, complete);
                }
            }
        }

        /// <summary>Replaces the group's earlier one. False where the device has refused.</summary>
        protected abstract bool ReserveLocalPush(DateTime newUtcTime, ZVC_GAME_OPTION_ALARM_GROUP evtType);

        protected abstract void CancelLocalPush(ZVC_GAME_OPTION_ALARM_GROUP evtType);

        static bool IsValidType(ZVC_GAME_OPTION_ALARM_GROUP type) => groups.Contains(type);

        /// <summary>
        /// The notification for long absence has no option check here. For the others, missing
        /// options count as not allowed.
        /// </summary>
        static bool IsPossiblePush(ZVC_GAME_OPTION_ALARM_GROUP type) =>
            type == LONG_TERM_NOT_CONNECTED_NOTIFY || Options?.GetAllowAlarm(type) == true;

        /// <summary>
        /// The common button follows the single ones: it is on only while every group in the list
        /// is allowed, so switching one off switches it off too.
        /// </summary>
        static void UpdateAllAlarmButton() => Options?.SetAllowAlarm(ALLOW_ALL_ALARM, groups.All(Options.GetAllowAlarm));

        static void RegisterNotifiyTime(ZVC_GAME_OPTION_ALARM_GROUP type, long timeTick) =>
            StoredSettings.Store.SetString(KeyOf(type), timeTick.ToString(CultureInfo.InvariantCulture));

        protected static void ClearRegistedNotifyTime(ZVC_GAME_OPTION_ALARM_GROUP type) => StoredSettings.Store.Delete(KeyOf(type));

        /// <summary>
        /// For user 42 the key of CRAFT_COMPLETE is LOCAL_PUSH_CRAFT_COMPLETE_42, so accounts on
        /// one device keep separate times. Renaming a group's member changes the key, and times
        /// stored under the old name are no longer found.
        /// </summary>
        static string KeyOf(ZVC_GAME_OPTION_ALARM_GROUP type) => $"{LOCAL_PUSH}_{type}_{ZVCScenManager.CurrentUserData()?.m_UserUID}";

        /// <summary>Ticks; 0 where there is none.</summary>
        static long GetRegistedNotifyTime(ZVC_GAME_OPTION_ALARM_GROUP type) =>
            long.TryParse(StoredSettings.Store.GetString(KeyOf(type)), out var ticks) && ticks > 0 && ticks <= DateTime.MaxValue.Ticks
                ? ticks
                : 0;

        /// <summary>
        /// Builds the string table key: CRAFT_COMPLETE with TITLE gives
        /// SI_DP_QOB_LOCAL_PUSH_GEAR_CRAFT_TITLE. A group without a name here gives an empty text.
        /// </summary>
        static string TextOf(ZVC_GAME_OPTION_ALARM_GROUP type, string part) =>
            type switch
            {
                WORLD_MAP_MISSION_COMPLETE => "WORLD_MAP",
                RESOURCE_SUPPLY_COMPLETE => "AUTO_SUPPLY",
                PVP_POINT_COMPLETE => "PVP_POINT",
                CRAFT_COMPLETE => "GEAR_CRAFT",
                LONG_TERM_NOT_CONNECTED_NOTIFY => "NOT_CONNECTED",
                _ => null,
            }
                is { } name
                ? ZVCStringTable.GetString($"SI_DP_QOB_LOCAL_PUSH_{name}_{part}")
                : "";

        void SetLocalPush(ZVC_GAME_OPTION_ALARM_GROUP type, bool bActive)
        {
            if (bActive)
            {
                UpdateLocalPush(type, bForce: false);
            }
            else
            {
                ClearLocalPush(type);
            }
        }

        /// <summary>
        /// Both steps belong together: if the stored time stayed behind, an unforced update to the
        /// same time would take the cancelled notification for a scheduled one.
        /// </summary>
        void ClearLocalPush(ZVC_GAME_OPTION_ALARM_GROUP type)
        {
            CancelLocalPush(type);
            ClearRegistedNotifyTime(type);
        }

        public readonly record struct LocalPushData(ZVC_GAME_OPTION_ALARM_GROUP eventType, DateTime reserveTime);
    }
}
