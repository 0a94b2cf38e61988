namespace Veltrane.LocalServer;

public sealed class PassRecords : EventRecords<PassRecord>;
