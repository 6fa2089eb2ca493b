/// <summary>How a purchase ended.</summary>
public enum StoreAnswer { Bought, Cancelled, NotAvailable }
