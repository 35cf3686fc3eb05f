using Skyline.Ai;
using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units;

namespace Skyline.Missions.Cutscenes.Providers;

/// <summary>The mission's enemy of a kind; the number counts those of that kind from 0.</summary>
public sealed class CutsceneEnemyUnitProvider(UnitId kind, int number = 0) : ICutsceneUnitProvider
{
    private IActiveEnemyProvider _enemies = null!;

    public IUnit? Unit => _enemies.AllEnemies.Where(enemy => enemy.Stats.Preset.Id == kind).ElementAtOrDefault(number);

    public void Prepare(Container container) => _enemies = container.Resolve<IActiveEnemyProvider>();
}
