/*
 * Looks after the room's own characters, who are kept in a list apart from residents and guests.
 * AddNPC brings one in, reserves his cells on the floor map and moves away whoever stands there.
 * Touch and cleanup calls go to the base for the others and are repeated here for this list.
 */
using System.Numerics;

namespace Veltrane.Client;

// Those who belong to the room itself.
public sealed partial class ZVCOfficeBuilding
{
    readonly List<ZVCOfficeCharacterNPC> m_lstNPCCharacters = [];

    public override void UpdateSDCharacters(List<long> lstUnitUID, IReadOnlyList<ZVMUserProfileData> lstFriends)
    {
        base.UpdateSDCharacters(lstUnitUID, lstFriends);
        // The record keeps this very list, so later changes to it show in both.
        m_currentRoomData?.m_lstUnitUID = lstUnitUID;
    }

    /// <param name="npcAssetName">Empty for the usual figure.</param>
    /// <param name="spineAssetName">What it looks like.</param>
    /// <param name="BTAssetName">Its habits.</param>
    public void AddNPC(string npcAssetName, string spineAssetName, string BTAssetName, Vector3 localPos)
    {
        var npc =
            npcAssetName.Length == 0
                ? ZVCOfficeCharacterNPC.GetNPCInstance()
                : ZVCOfficeCharacterNPC.GetNPCInstance(ZVMAssetName.ParseBundleName(npcAssetName, npcAssetName));
        if (npc is null)
        {
            Log.Error($"AddNPC Failed! {npcAssetName}");
            return;
        }

        (npc.SpineAssetName, npc.BTAssetName) = (spineAssetName, BTAssetName);
        // He gets his names before Init, and his place before his habits start to run.
        npc.Init(this);
        npc.Object.LocalPosition = localPos;
        npc.StartAI();
        // The order matters: UpdateFloorMap reads this list to reserve his cells, and MakeWay
        // reads the map.
        m_lstNPCCharacters.Add(npc);
        UpdateFloorMap();
        MakeWay();
    }

    /// <summary>Whoever came in before him may stand on his place, and would return there for a talk that has begun.</summary>
    void MakeWay()
    {
        foreach (var character in m_dicCharacter.Values.Where(IsInTheWay))
        {
            // Ended before the move, or the interaction could lead him back to the place he has to
            // leave.
            character.UnregisterInteraction();
            var cell = CalculateFloorPosition(character.Object.LocalPosition, bClamp: true);
            character.Object.LocalPosition = m_Floor.GetLocalPos(FindNearestEmptyCell(cell));
        }
    }

    public override bool IsInTheWay(ZVCOfficeCharacter character)
    {
        // Clamped, so that somebody standing past the edge is still looked up within the map.
        var cell = CalculateFloorPosition(character.Object.LocalPosition, bClamp: true);
        return character is not ZVCOfficeCharacterNPC && FloorMap[cell.x, cell.y] == Reserved;
    }

    public override void SetEnableUnitTouch(bool value)
    {
        base.SetEnableUnitTouch(value);
        m_lstNPCCharacters.ForEach(npc => npc.SetEnableTouch(value));
    }

    public override void CleanupCharacters(bool bCleanupNPC)
    {
        // The base is told to leave the room's own people alone, whatever was asked; they are
        // dealt with below.
        base.CleanupCharacters(bCleanupNPC: false);
        if (bCleanupNPC)
        {
            m_lstNPCCharacters.ForEach(static npc =>
            {
                npc.Cleanup();
                npc.Object.Destroy();
            });
            m_lstNPCCharacters.Clear();
        }
    }
}
