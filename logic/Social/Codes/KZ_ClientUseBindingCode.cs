namespace Lanterns.Logic;

/// <summary>Brings an account here by the code that its other device shows.</summary>
public sealed class KZ_ClientUseBindingCode() : KZ_TakeOverClient("use_binding_code");
