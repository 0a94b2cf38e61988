namespace Veltrane.Client;

/// <summary>Kinds of variables that the table of characters can fill too.</summary>
public abstract class BTSharedZVCValue : SharedVariable;
