using Skyline.Ui.Hud;

namespace Skyline.App.Settings;

/// <summary>Appearance of each kind of health bar.</summary>
public sealed record HealthBarSettings(
    HealthBarConfiguration Player, HealthBarConfiguration Enemy, HealthBarConfiguration EnemyShield, HealthBarConfiguration Car);
