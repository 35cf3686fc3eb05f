namespace Skyline.App.Settings;

/// <summary>How much attack power the strongest skills cost.</summary>
public sealed record AttackPowerSettings(int AttackPowerForUltimate = 33);
