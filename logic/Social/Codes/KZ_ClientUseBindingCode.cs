namespace Lanterns.Logic;

/// <summary>Moves an account to this device, with the code from the old one.</summary>
public sealed class KZ_ClientUseBindingCode() : TakeOverClient("use_binding_code");
