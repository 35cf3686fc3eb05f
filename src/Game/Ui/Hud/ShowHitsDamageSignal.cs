namespace Skyline.Ui.Hud;

/// <summary>Shows how far a chain of strikes has come and what a strike does now.</summary>
public readonly record struct ShowHitsDamageSignal(int CurrentItemIndex, int MaxItemsCount, float DamageMultiplier);
