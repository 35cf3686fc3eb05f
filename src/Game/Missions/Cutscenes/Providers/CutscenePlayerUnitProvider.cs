/*
 * Resolves the player provider in Prepare, which must run before Unit is read; each read then
 * gives the current hero, or null while none exists.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Missions.Cutscenes.Providers;

/// <summary>The current hero.</summary>
public sealed class CutscenePlayerUnitProvider : ICutsceneUnitProvider
{
    private IPlayerProvider _playerProvider = null!;

    public IUnit? Unit => _playerProvider.IsPlayerExist ? _playerProvider.Player : null;

    public void Prepare(Container container) => _playerProvider = container.Resolve<IPlayerProvider>();
}
