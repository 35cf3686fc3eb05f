using Skyline.Ai;
using Skyline.Configuration;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Skills.Framework;

/// <summary>An enemy's skill that goes for whomever the enemy has the right to attack, else for the player.</summary>
public abstract class TargetFromTokenSkill<T> : AbstractActiveSkill<T>
    where T : ActiveSkillModel
{
    private readonly IPlayerProvider _playerProvider;
    private readonly EnemyController? _enemy;
    private IUnit? _playerTarget;

    protected TargetFromTokenSkill(IUnit unit, T data, IConfigProviderService configProviderService, IPlayerProvider playerProvider)
        : base(unit, data, configProviderService)
    {
        _playerProvider = playerProvider;
        _enemy = unit.Body.Transform?.Get<EnemyController>();
    }

    /// <summary>Null if neither exists.</summary>
    protected IUnit? Target =>
        _enemy?.Bot?.Token?.Target is { IsExist: true } target ? target : _playerTarget is { IsExist: true } ? _playerTarget : null;

    protected override void OnUse(ButtonState buttonState)
    {
        _playerTarget = _playerProvider.Player;
        _playerProvider.OnSpawnPlayer += HandleSpawnPlayer;
        TryInitTarget(Target);
    }

    protected override void FinalizeSkill() => _playerProvider.OnSpawnPlayer -= HandleSpawnPlayer;

    /// <summary>Called when another hero takes the player's place during the skill.</summary>
    protected virtual void OnPlayerChanged()
    {
    }

    private void HandleSpawnPlayer(IUnit player)
    {
        _playerTarget = player;
        TryInitTarget(player);
        OnPlayerChanged();
    }
}
