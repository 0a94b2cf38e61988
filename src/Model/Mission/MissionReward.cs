/*
 * Pairs a reward's type and id with its value, immutably.
 */
namespace Veltrane.Model;

public sealed record MissionReward(ZVM_REWARD_TYPE reward_type, int reward_id, int reward_value);
