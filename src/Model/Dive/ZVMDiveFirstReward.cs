/*
 * Describes one reward by type, id, optional string id and quantity.
 */
namespace Veltrane.Model;

public readonly record struct ZVMDiveFirstReward(
    ZVM_REWARD_TYPE FIRSTREWARD_TYPE,
    int FIRSTREWARD_ID,
    string? FIRSTREWARD_STRID,
    int FIRSTREWARD_QUANTITY
);
