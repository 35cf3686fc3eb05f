using Skyline.Ai;
using Skyline.Ai.Tokens;
using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Engine.Animation;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Ui.Framework.Windows;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.World.Cars;

namespace Skyline.Ui.Hud.HealthBars;

/// <summary>Keeps a health bar over the player's hero, each enemy of the mission and a fleeing car.</summary>
public sealed class HealthBarSetViewMediator(
    Runtime runtime,
    IWindowModelsFactory windowModelsFactory,
    IActiveEnemyProvider activeEnemyProvider,
    IPlayerProvider playerProvider,
    IConfigProviderService configProvider,
    IMissionCarsRepository missionCarsRepository,
    IGameFeaturesConfiguration gameFeaturesConfiguration,
    IPersistentHealthConfiguration persistentHealthConfiguration,
    IEnemyFeatures enemyFeatures) : IViewMediator, IInitialize, ILateTick, IDisposable
{
    private readonly DisposableGroup _listeners = new();
    private readonly DisposableGroup _dangerListeners = new();
    private readonly Dictionary<IUnit, (HealthBarViewModel Model, DisposableGroup Listeners)> _units = [];
    private readonly Dictionary<ICar, (HealthBarViewModel Model, IDisposable Listener)> _cars = [];
    private HealthBarSetPopupViewModel _viewModel = null!;
    private Camera? _camera;
    private IUnit? _player;

    private HealthBarSettings Settings => configProvider.Get<HealthBarSettings>()!;

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<HealthBarSetPopupViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        activeEnemyProvider.ActiveEnemy.Added.Subscribe(added => AddEnemy(added.Value)).AddTo(_listeners);
        activeEnemyProvider.ActiveEnemy.Removed.Subscribe(removed => RemoveUnit(removed.Value.Unit)).AddTo(_listeners);
        missionCarsRepository.MissionCars.Added.Subscribe(added => AddCar(added.Value)).AddTo(_listeners);
        missionCarsRepository.MissionCars.Removed.Subscribe(removed => RemoveCar(removed.Value)).AddTo(_listeners);
    }

    public void Enable()
    {
        _camera = runtime.Cameras.Output;
        _viewModel.Show.Execute(null);
        playerProvider.OnSpawnPlayer -= SpawnPlayerHealthBar;
        playerProvider.OnSpawnPlayer += SpawnPlayerHealthBar;
        if (playerProvider.Player is { IsExist: true } player)
        {
            SpawnPlayerHealthBar(player);
        }
    }

    public void Disable()
    {
        playerProvider.OnSpawnPlayer -= SpawnPlayerHealthBar;
        RemovePlayer();
    }

    public void LateTick()
    {
        if (_camera is null)
        {
            return;
        }

        foreach (var (unit, (model, _)) in _units)
        {
            // A unit gets its model after it is activated, and a new one with each skin.
            if (!model.HeadBone.Value.Exists())
            {
                model.HeadBone.Value = FindHead(unit);
            }

            if (model.HeadBone.Value is { IsAlive: true } head)
            {
                model.HeadPosition.Value = head.Position;
                model.UpdatePosition.Execute(_camera);
            }
        }

        foreach (var (car, (model, _)) in _cars)
        {
            // Clearing the repository reports no removals.
            if (car != missionCarsRepository.HidingFromChaseCar || car.Handle is not { } handle)
            {
                RemoveCar(car);
                continue;
            }

            model.HeadPosition.Value = handle.Position;
            model.UpdatePosition.Execute(_camera);
        }
    }

    public void Dispose()
    {
        playerProvider.OnSpawnPlayer -= SpawnPlayerHealthBar;
        _listeners.Dispose();
        _dangerListeners.Dispose();
    }

    private static SceneObject? FindHead(IUnit unit) => unit.Animator.IsExist ? unit.Animator.GetBone(HumanBone.Head) : null;

    private void AddEnemy(EnemyController enemy)
    {
        if (gameFeaturesConfiguration.IsEnemyHealthBarEnabled)
        {
            AddUnit(enemy.Unit, enemy.Bot);
        }
    }

    private void SpawnPlayerHealthBar(IUnit player)
    {
        RemovePlayer();
        _player = player;
        AddUnit(player, bot: null);
        player.Health.ReactiveHealth.Subscribe(_ => SetDanger(player)).AddTo(_dangerListeners);
        if (persistentHealthConfiguration.Enabled)
        {
            player.State.InBattle.Subscribe(_ => SetDanger(player)).AddTo(_dangerListeners);
        }

        foreach (var model in _viewModel.Units)
        {
            model.PlayerTransform.Value = player.Body.Transform;
        }
    }

    private void RemovePlayer()
    {
        _dangerListeners.Dispose();
        if (_player is not null)
        {
            RemoveUnit(_player);
            _player = null;
        }
    }

    private void SetDanger(IUnit player)
    {
        var config = Settings.Player;
        _viewModel.IsDanger.Value = (!persistentHealthConfiguration.Enabled || player.State.InBattle.Value)
            && config.HealthPattern.Evaluate(player.Health.Normalize) <= config.LowHealthAnimation.HealthCondition;
    }

    private void AddUnit(IUnit unit, IBot? bot)
    {
        if (_units.ContainsKey(unit))
        {
            return;
        }

        var (model, listeners) = (new HealthBarViewModel(), new DisposableGroup());
        var isPlayer = unit.Team == UnitType.Player;
        if (persistentHealthConfiguration.Enabled && isPlayer)
        {
            unit.State.InBattle.Subscribe(inBattle =>
            {
                model.IsHealthBarVisible.Value = inBattle;
                model.IsInvisible.Value = !inBattle;
            }).AddTo(listeners);
        }

        unit.Health.ReactiveHealth.Subscribe(_ => model.Health.Value = unit.Health.Normalize).AddTo(listeners);
        unit.Animator.Invisible.Subscribe(isInvisible => model.IsInvisible.Value = isInvisible || IsRestingPlayer(unit)).AddTo(listeners);
        unit.State.AbsorbHealth.Subscribe(points => model.ShieldViews.Value = points).AddTo(listeners);
        bot?.HasToken.Subscribe(hasToken => model.HasAttackToken.Value = hasToken && enemyFeatures.IsActiveAttackTokenIcon)
            .AddTo(listeners);
        unit.Body.OnUnitDestroyed += RemoveUnit;

        model.ShieldConfiguration.Value = Settings.EnemyShield;
        model.HeadBone.Value = FindHead(unit);
        model.HeadPosition.Value = model.HeadBone.Value?.Position ?? unit.Body.Position;
        model.PlayerTransform.Value = playerProvider.Player?.Body.Transform;
        model.Configuration.Value = isPlayer ? Settings.Player : Settings.Enemy;
        _units.Add(unit, (model, listeners));
        _viewModel.Units.Add(model);
        model.Init.Execute(model.HeadPosition.Value, _camera);
    }

    private bool IsRestingPlayer(IUnit unit) =>
        persistentHealthConfiguration.Enabled && unit.Team == UnitType.Player && !unit.State.InBattle.Value;

    private void RemoveUnit(IUnit unit)
    {
        if (_units.Remove(unit, out var bar))
        {
            unit.Body.OnUnitDestroyed -= RemoveUnit;
            bar.Listeners.Dispose();
            _viewModel.Units.Remove(bar.Model);
        }
    }

    private bool CanAddHealthForCar(ICar car) => car.Type == CarType.Mission && car == missionCarsRepository.HidingFromChaseCar;

    private void AddCar(ICar car)
    {
        if (!CanAddHealthForCar(car) || _cars.ContainsKey(car))
        {
            return;
        }

        var model = new HealthBarViewModel();
        var listener = car.State.Health.Subscribe(health =>
        {
            model.IsInvisible.Value = health == car.State.MaxHealth || car.State.IsCrashed;
            model.Health.Value = (float)health / car.State.MaxHealth;
        });
        model.HeadPosition.Value = car.Handle?.Position ?? car.State.Position;
        model.PlayerTransform.Value = playerProvider.Player?.Body.Transform;
        model.Configuration.Value = Settings.Car;
        _cars.Add(car, (model, listener));
        _viewModel.Units.Add(model);
        model.Init.Execute(model.HeadPosition.Value, _camera);
    }

    private void RemoveCar(ICar car)
    {
        if (_cars.Remove(car, out var bar))
        {
            bar.Listener.Dispose();
            _viewModel.Units.Remove(bar.Model);
        }
    }
}
