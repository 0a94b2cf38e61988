/*
 * Keeps the figures of the room in one dictionary and brings it in line with the lists it is
 * given. Both list setters first remove whoever is no longer wanted and then add whoever is
 * missing, so figures that stay are not built again. The single adders obtain a figure, initialise
 * it for this room and pass it to Welcome, which registers it, places it and starts its AI.
 * Removal by uid cleans up the figure and destroys its object. Room size and floor map should be
 * set before anybody is added, because the starting cell is taken from them.
 */
using System.Numerics;

namespace Veltrane.Client;

// Who is in the room.
public abstract partial class ZVCOfficeBuildingBase
{
    /// <summary>By the uid of the unit, or of the friend who visits.</summary>
    protected OrderedDictionary<long, ZVCOfficeCharacter> m_dicCharacter { get; } = [];

    /// <summary>The next key of a figure that somebody only tries out.</summary>
    long sdCount;

    /// <summary>The units of a room in an office that is being visited.</summary>
    public void SetSDCharacters(IReadOnlyList<long>? lstUnitUID, long userUid)
    {
        if (lstUnitUID is not { Count: > 0 })
        {
            CleanupCharacters(bCleanupNPC: false);
            return;
        }

        // Whoever stays keeps his figure and his place; only uids missing from the list are
        // removed.
        RemoveAllBut([.. lstUnitUID]);
        foreach (var uid in lstUnitUID)
        {
            var unit = ZVCScenManager.CurrentUserData()?.OfficeData.GetFriendUnit(userUid, uid);
            // A unit that is not found, or has unitId 0, gets no figure. Uids already present are
            // skipped, because adding the same key twice would throw.
            if (unit is { unitId: not 0 } && !m_dicCharacter.ContainsKey(uid))
            {
                LeaveAlone(AddSDCharacter(unit));
            }
        }
    }

    /// <summary>The player's own units, and friends who have come to see them.</summary>
    public void SetSDCharacters(IReadOnlyList<long>? lstUnitUID, IReadOnlyList<ZVMUserProfileData> lstFriends)
    {
        lstUnitUID ??= [];
        if (lstUnitUID.Count + lstFriends.Count == 0)
        {
            CleanupCharacters(bCleanupNPC: false);
            return;
        }

        // Units and friends share the dictionary, so both kinds of uid must be in the set. Without
        // the friends' uids, visitors would be removed and built anew on every call.
        RemoveAllBut([.. lstUnitUID, .. lstFriends.Select(static friend => friend.commonProfile.userUid)]);
        foreach (var uid in lstUnitUID)
        {
            var unit = ZVCScenManager.CurrentUserData()?.m_ArmyData.GetUnitOrTrophyFromUID(uid);
            // Unlike in a visited office, a unit already here is given its current data, so
            // changes show without a new figure.
            if (m_dicCharacter.TryGetValue(uid, out var character))
            {
                character.OnUnitUpdated(unit);
            }
            else
            {
                AddSDCharacter(unit);
            }
        }

        foreach (var friend in lstFriends.Where(friend => !m_dicCharacter.ContainsKey(friend.commonProfile.userUid)))
        {
            LeaveAlone(AddSDCharacter(friend));
        }
    }

    public virtual void UpdateSDCharacters(List<long> lstUnitUID, IReadOnlyList<ZVMUserProfileData> lstFriends) =>
        SetSDCharacters(lstUnitUID, lstFriends);

    public ZVCOfficeCharacter? AddSDCharacter(ZVMUnitData? unitData)
    {
        var character = ZVCOfficeCharacter.GetInstance(unitData);
        character?.Init(this, unitData!);
        // Nothing is registered when no figure was obtained, and the caller then gets null.
        return Welcome(character, unitData?.m_UnitUID ?? 0);
    }

    public ZVCOfficeCharacter? AddSDCharacter(ZVMUserProfileData profileData)
    {
        var profile = profileData.commonProfile;
        // A friend looks like his main unit but is stored under his user uid, which is also the
        // key the list setter checks.
        var character = ZVCOfficeCharacter.GetInstance(profile.mainUnitId, profile.mainUnitSkinId);
        character?.Init(this, profileData);
        return Welcome(character, profile.userUid);
    }

    public ZVCOfficeCharacter? AddSDCharacter(ZVMOfficeUnitData officeUnitData) =>
        AddSDCharacter(officeUnitData.unitUid, officeUnitData.unitId, officeUnitData.skinId);

    public ZVCOfficeCharacter? AddSDCharacter(long unitUID, int unitID, int skinID)
    {
        var character = ZVCOfficeCharacter.GetInstance(unitID, skinID);
        character?.Init(this, unitID, skinID);
        return Welcome(character, unitUID);
    }

    /// <summary>For looking at a figure that nobody has.</summary>
    /// <returns>Its key.</returns>
    public long TestAddSDCharacter(string assetName)
    {
        var character = ZVCOfficeCharacter.GetInstance(assetName);
        character?.Init(this, 0, 0);
        // Keys count up from 0, so three calls return 0, 1 and 2. The number is used up even if no
        // figure was obtained.
        Welcome(character, sdCount);
        return sdCount++;
    }

    public void RemoveSDCharacter(long unitUID)
    {
        // An unknown uid does nothing, so callers need not check first.
        if (m_dicCharacter.Remove(unitUID, out var character))
        {
            character.Cleanup();
            character.Object.Destroy();
        }
    }

    /// <param name="bCleanupNPC">Those who belong to the room leave too.</param>
    public virtual void CleanupCharacters(bool bCleanupNPC)
    {
        // The keys are copied because each removal changes the dictionary, which must not happen
        // while it is being enumerated. The flag makes no difference here; it is there for
        // overrides.
        foreach (var uid in m_dicCharacter.Keys.ToList())
        {
            RemoveSDCharacter(uid);
        }
    }

    public void OnUnitUpdated(ZVMUnitData? unitData) => Find(unitData)?.OnUnitUpdated(unitData);

    public void OnUnitTakeHeart(ZVMUnitData? unitData) => Find(unitData)?.OnUnitTakeHeart(unitData!);

    public virtual void SetEnableUnitTouch(bool value)
    {
        foreach (var character in m_dicCharacter.Values)
        {
            character.SetEnableTouch(value);
        }
    }

    /// <summary>Shows or hides hearts and the names of guests.</summary>
    public void SetEnableUnitExtraUI(bool value)
    {
        foreach (var character in m_dicCharacter.Values)
        {
            character.SetEnableExtraUI(value);
        }
    }

    /// <param name="unitID">Its kind, not its uid.</param>
    public ZVCOfficeCharacter? GetCharacter(int unitID) => m_dicCharacter.Values.FirstOrDefault(one => one.UnitID == unitID);

    /// <summary>
    /// A live view, not a copy: adding or removing somebody while going through it breaks the
    /// enumeration.
    /// </summary>
    public IEnumerable<ZVCOfficeCharacter> GetCharacterEnumerator() => m_dicCharacter.Values;

    /// <summary>Includes the character that asks.</summary>
    public IEnumerable<ZVCOfficeCharacter> GetCharactersInRange(Vector3 worldpos, float range) =>
        m_dicCharacter.Values.Where(one => Vector3.DistanceSquared(one.Object.Position, worldpos) <= range * range);

    /// <summary>
    /// Null for no unit and for one without a figure here, which turns the update and heart calls
    /// into no-ops.
    /// </summary>
    ZVCOfficeCharacter? Find(ZVMUnitData? unitData) => unitData is null ? null : m_dicCharacter.GetValueOrDefault(unitData.m_UnitUID);

    void RemoveAllBut(HashSet<long> staying)
    {
        foreach (var uid in m_dicCharacter.Keys.Where(uid => !staying.Contains(uid)).ToList())
        {
            RemoveSDCharacter(uid);
        }
    }

    /// <summary>Puts somebody new on a free cell, from where he goes his own ways.</summary>
    ZVCOfficeCharacter? Welcome(ZVCOfficeCharacter? character, long uid)
    {
        if (character is not null)
        {
            m_dicCharacter.Add(uid, character);
            var (x, y) = (RandomGenerator.Range(0, m_SizeX), RandomGenerator.Range(0, m_SizeY));
            // A blocked random cell gives way to a free one found by searching outwards; if none
            // can be reached, the random cell is used after all. The place must be set before the
            // AI starts.
            character.Object.LocalPosition = m_Floor.GetLocalPos(FindNearestEmptyCell(new(x, y)));
            character.StartAI();
        }

        return character;
    }

    /// <summary>Other people's units are looked at, not lifted.</summary>
    static void LeaveAlone(ZVCOfficeCharacter? character)
    {
        character?.m_bCanGrab = false;
        character?.m_bCanTouch = false;
    }
}
