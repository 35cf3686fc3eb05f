using System.Collections;
using Skyline.Ai.Groups;
using Skyline.Ai.Tokens;
using Skyline.Engine.Coroutines;
using Skyline.Units;
using Skyline.Utilities;
using Skyline.Utilities.Coroutines;

namespace Skyline.Ai.Brains;

/// <inheritdoc cref="IBotsBrain"/>
public sealed class BotsBrain : IBotsBrain
{
    private const double TickInterval = 0.1;

    private readonly IBotsBrainConfigStorage _configStorage;
    private readonly IBotGroupFactory _groupFactory;
    private readonly IBotTargetsStorage _targetsStorage;
    private readonly CoroutineContainer _loop = new();

    /// <summary>The player's manager first, then those of neutral targets.</summary>
    private readonly List<IBotTokensManager> _managers = [];
    private BotTokensManager? _playerManager;

    public BotsBrain(IBotsBrainConfigStorage configStorage, IBotGroupFactory groupFactory, IBotTargetsStorage targetsStorage)
    {
        _configStorage = configStorage;
        _groupFactory = groupFactory;
        _targetsStorage = targetsStorage;
        targetsStorage.OnTargetAdd += AddTarget;
        targetsStorage.OnTargetRemove += RemoveTarget;
        foreach (var target in targetsStorage.Targets)
        {
            AddTarget(target);
        }
    }

    public BotsBrainId Id { get; } = new(Guid.NewGuid().ToString());

    public int TotalAttacks => _managers.Sum(static manager => manager.TotalAttacks);

    public void SetPlay(bool play)
    {
        if (play)
        {
            _loop.Start(Loop());
            return;
        }

        _loop.Stop();
        _managers.ForEach(static manager => manager.ForceTakeBackTokens());
    }

    public void RegisterBot(IBot bot)
    {
        AssertUtils.NotNull(bot, "Bot");
        _managers.ForEach(manager => manager.RegisterBot(bot));
    }

    public void RemoveBot(IBot bot)
    {
        AssertUtils.NotNull(bot, "Bot");
        _managers.ForEach(manager => manager.RemoveBot(bot));
    }

    public void ReturnToken(IAttackToken? token)
    {
        if (token is not null && !_managers.Exists(manager => manager.TryReturnToken(token)))
        {
            throw new InvalidOperationException("Token has no available manager");
        }
    }

    public void Dispose()
    {
        _targetsStorage.OnTargetAdd -= AddTarget;
        _targetsStorage.OnTargetRemove -= RemoveTarget;
    }

    private IEnumerator Loop()
    {
        while (true)
        {
            _managers.ForEach(static manager => manager.Tick());
            yield return Wait.Seconds(TickInterval);
        }
    }

    private void AddTarget(IUnit target)
    {
        if (!UnitUtils.IsPlayer(target))
        {
            _managers.Add(CreateManager(target));
        }
        else if (_playerManager is null)
        {
            _managers.Insert(0, _playerManager = CreateManager(target));
        }
        else
        {
            _playerManager.SetTarget(target);
        }
    }

    private void RemoveTarget(IUnit target)
    {
        if (UnitUtils.IsPlayer(target))
        {
            // A hero who is removed after his successor was added must not leave that successor unattacked.
            if (_playerManager?.Target == target)
            {
                _playerManager.SetTarget(null);
            }

            return;
        }

        for (var i = _managers.Count - 1; i >= 0; i--)
        {
            if (_managers[i].Target == target)
            {
                _managers[i].ForceTakeBackTokens();
                _managers.RemoveAt(i);
            }
        }
    }

    private BotTokensManager CreateManager(IUnit target) => new(_configStorage.GetTargetConfig(target), _groupFactory, target);
}
