/*
 * Turns rows of the world map event table into templets and ties each one to its raid or dive.
 * LoadFromLUA reads a row and lets ReadKeys pair the required buildings with their levels; a row
 * that fails on the way is given up as null. Join then looks up the stage, and Validate checks
 * buildings and raid season. Both consult other tables, so the raids, dives and raid seasons have
 * to be loaded before they run.
 */
using System.Globalization;
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>A raid or a dive that turns up near a city which has the buildings to find it.</summary>
public sealed class ZVMWorldMapEventTemplet : IZVMTemplet
{
    public int worldmapEventID;
    public int raidBossId;
    public int groupID;
    public string groupName = "";
    public ZVM_WORLDMAP_EVENT_TYPE eventType;
    public ZVM_WORLDMAP_EVENT_GRADE eventGrade;
    public int eventLevel;

    /// <summary>The stage of the raid or of the dive.</summary>
    public int stageID;
    public int ratio;
    public string? thumbnail;
    public string? spineSDName;
    /// <summary>
    /// Stays null until Join has run, and after it for an event that is no dive.
    /// </summary>
    public ZVMDiveTemplet? diveTemplet;
    public ZVMRaidTemplet? raidTemplet;
    public readonly List<EventGroupKey> EventGroupKeys = [];

    public int Key => worldmapEventID;
    /// <summary>
    /// Worked out anew on each read; a building that stands in two keys comes twice.
    /// </summary>
    public IEnumerable<int> reqBuildingIds => EventGroupKeys.Select(static key => key.BuildingId);

    public static ZVMWorldMapEventTemplet? Find(int key) => ZVMTempletContainer<ZVMWorldMapEventTemplet>.Find(key);

    public static ZVMWorldMapEventTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var row = new ZVMWorldMapEventTemplet
        {
            thumbnail = lua.GetString("THUMBNAIL", null),
            spineSDName = lua.GetString("WORLDMAP_EVENT_SD", null),
            raidBossId = lua.GetInt32("Raid_Boss_ID", 0),
        };
        string ids = "",
            levels = "";
        // The single & runs every read even after one has failed, where && would stop at the
        // first.
        var isWhole =
            lua.GetData("EVENT_ID", ref row.worldmapEventID)
            & lua.GetData("GROUP_ID", ref row.groupID)
            & lua.GetData("GROUP_NAME", ref row.groupName)
            & lua.GetDataEnum("WORLDMAP_EVENT_TYPE", out row.eventType)
            & lua.GetDataEnum("WORLDMAP_EVENT_GRADE", out row.eventGrade)
            & lua.GetData("EVENT_LEVEL", ref row.eventLevel)
            & lua.GetData("STAGE_ID", ref row.stageID)
            & lua.GetData("RATIO", ref row.ratio)
            & lua.GetData("REQ_BUILDING_ID", ref ids)
            & lua.GetData("REQ_BUILDING_LEVEL", ref levels);
        // An empty text skips ReadKeys, because splitting it would give one empty part that is no
        // number. The row then keeps no keys, which Validate reports.
        return ids.Length == 0 || levels.Length == 0 || row.ReadKeys(lua, ids.Split(','), levels.Split(','))
            ? lua.Whole(isWhole, row)
            : null;
    }

    public void Join()
    {
        if (eventType == ZVM_WORLDMAP_EVENT_TYPE.WET_RAID)
        {
            raidTemplet = ZVMRaidTemplet.Find(stageID);
            Require(
                raidTemplet is not null,
                $"[ZVMWorldMapEventTemplet] 레이드 정보가 존재하지 않음 worldmapEventID:{Key}, stageID:{stageID}"
            );
        }
        else if (eventType == ZVM_WORLDMAP_EVENT_TYPE.WET_DIVE)
        {
            diveTemplet = ZVMDiveTemplet.Find(stageID);
            Require(
                diveTemplet is not null,
                $"[ZVMWorldMapEventTemplet] 다이브 정보가 존재하지 않음 worldmapEventID:{Key}, stageID:{stageID}"
            );
        }
    }

    public void Validate()
    {
        // The season is only looked at for an event that has keys, and a raidBossId of 0 asks for
        // none.
        if (EventGroupKeys.Count == 0)
        {
            Add($"reqBuildingIds가 비어있습니다. event id: {Key}");
        }
        else if (raidBossId > 0 && ZVMRaidSeasonTemplet.Values.All(season => season.RaidBossId != raidBossId))
        {
            Add($"ZVMWorldMapEventTemplet: 레이드 BossId 에 연결된 RAID_SEASON_TEMPLET 가 없음. RaidBossId: {raidBossId}");
        }
    }

    /// <summary>
    /// "3,5" with levels "1,2" gives the keys (3, 1) and (5, 2). On false the caller drops the row,
    /// along with any keys added so far.
    /// </summary>
    bool ReadKeys(ZVMLua lua, string[] ids, string[] levels)
    {
        // Zip stops at the shorter list without a word, so the counts have to be compared first.
        if (!lua.Expect(ids.Length == levels.Length, $"reqBuildingId의 개수와 reqBuildingLevel의 개수 서로 다르니다. event id: {Key}"))
        {
            return false;
        }

        foreach (var (idText, levelText) in ids.Zip(levels))
        {
            // Both parses must run, since id and level are used below; && would leave level
            // unassigned.
            var areNumbers =
                int.TryParse(idText, CultureInfo.InvariantCulture, out var id)
                & int.TryParse(levelText, CultureInfo.InvariantCulture, out var level);
            if (!lua.Expect(areNumbers, $"A building or its level is no number. event id: {Key}"))
            {
                return false;
            }

            EventGroupKeys.Add(new(id, level));
        }

        return true;
    }

    public readonly record struct EventGroupKey(int BuildingId, int BuildingLv);
}
