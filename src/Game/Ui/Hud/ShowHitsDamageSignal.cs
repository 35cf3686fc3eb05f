namespace Skyline.Ui.Hud;

/// <summary>Shows the combo count and the current damage bonus.</summary>
public readonly record struct ShowHitsDamageSignal(int CurrentItemIndex, int MaxItemsCount, float DamageMultiplier);
