namespace Lanterns.App;

public sealed class KZ_ClearPanel : EndPanel;
