// The messages keep their groups as namespaces; nobody should have to hunt for them.
global using ClientPacket.Common;
global using ClientPacket.Community;
global using ClientPacket.Contract;
global using ClientPacket.Event;
global using ClientPacket.Game;
global using ClientPacket.Mode;
global using ClientPacket.Office;
global using ClientPacket.Shop;
global using ClientPacket.User;
global using ClientPacket.WorldMap;
global using Veltrane.Model;
