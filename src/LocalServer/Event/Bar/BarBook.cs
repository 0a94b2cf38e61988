namespace Veltrane.LocalServer;

sealed class BarBook : EventRecords<BarDay>;
