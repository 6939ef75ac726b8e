namespace Lanterns.App;

public sealed class KZ_FailPanel : EndPanel;
