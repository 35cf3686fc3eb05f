using Skyline.Ui.Hud;

namespace Skyline.Configuration.Settings;

/// <summary>Appearance of each kind of health bar.</summary>
public sealed record HealthBarSettings(
    HealthBarConfiguration Player, HealthBarConfiguration Enemy, HealthBarConfiguration EnemyShield, HealthBarConfiguration Car);
