namespace Skyline.Configuration.Settings;

/// <summary>How much attack power the strongest skills cost.</summary>
public sealed record AttackPowerSettings(int AttackPowerForUltimate = 33);
