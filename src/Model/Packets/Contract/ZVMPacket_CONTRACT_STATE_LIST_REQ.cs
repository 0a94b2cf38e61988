namespace ClientPacket.Contract;

[PacketId(ClientPacketId.kZVMPacket_CONTRACT_STATE_LIST_REQ)]
public sealed partial class ZVMPacket_CONTRACT_STATE_LIST_REQ : ISerializable;
