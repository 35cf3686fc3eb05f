using System.Numerics;
using Skyline.Configuration.Assets;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Movement;
using Skyline.Presentation.Effects;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.Units.Presets;
using Skyline.Utilities.Tweens;

namespace Skyline.Skills.Combat.Summons;

/// <summary>A stationary gun that shoots at the closest enemy for a while, and may detonate at its end.</summary>
public sealed class StunTurret : Component, IInitializableSummon<StunTurretModel>
{
    private IPlayerProvider _playerProvider = null!;
    private IAssetDatabase _assetDatabase = null!;
    private IGameFeaturesConfiguration _gameFeaturesConfiguration = null!;
    private EffectsPoolsManger _effectsPoolsManger = null!;
    private ILayersConfig _layersConfig = null!;
    private IUnitSettings _unitSettings = null!;
    private StunTurretModel _model = null!;
    private SceneObject _rangeSphere = null!;
    private TweenSequence? _sphereScaling;
    private float _fallSpeed;
    private float _currentTime;
    private float _timeSinceLastShot = float.MaxValue;
    private int _shotCount;
    private bool _isActive;
    private bool _isDestroying;

    public required SceneObject Head { get; init; }

    public required SceneObject LeftCannon { get; init; }

    public required SceneObject RightCannon { get; init; }

    public required EffectInvoker EffectInvoker { get; init; }

    public bool IsNeedDestroy => _currentTime >= _model.Lifetime;

    [Inject]
    public void Construct(
        IPlayerProvider playerProvider, IAssetDatabase assetDatabase, IGameFeaturesConfiguration features, EffectsPoolsManger effects,
        ILayersConfig layersConfig, IUnitSettings unitSettings)
    {
        _playerProvider = playerProvider;
        _assetDatabase = assetDatabase;
        _gameFeaturesConfiguration = features;
        _effectsPoolsManger = effects;
        _layersConfig = layersConfig;
        _unitSettings = unitSettings;
    }

    public void Initialize(StunTurretModel model)
    {
        _model = model;
        _rangeSphere = Runtime.Scenes.Add(_assetDatabase.GetGameObject(model.RangeSphereId).Build(), Object);
        _rangeSphere.SetPositionAndRotation(Object.Position, Quaternion.Identity);
        _rangeSphere.LocalScale = Vector3.Zero;
        ScaleSphere(new Vector3(2f * model.ShotRange) / Object.Scale, model.SphereAppearanceTime).Completed += () => _isActive = true;
        _effectsPoolsManger.RetrieveElement<EffectPoolableElement>(model.SpawnEffect, effect => effect.Object.Position = Object.Position);
    }

    public void Tick(float deltaTime)
    {
        _currentTime += deltaTime;
        _timeSinceLastShot += deltaTime;
        Fall(deltaTime);
        if (!_isDestroying && _currentTime + _model.SphereDisappearanceTime >= _model.Lifetime)
        {
            _isDestroying = true;
            _isActive = false;
            ScaleSphere(Vector3.Zero, _model.SphereDisappearanceTime);
            if (!_model.IsDetonationEnabled)
            {
                Object.StartScaling(Vector3.Zero, _model.SphereDisappearanceTime);
            }
        }

        if (_isActive && _playerProvider.Player is { IsExist: true } player && FindTarget(player.CombatManager.EnemyAround) is { } target)
        {
            AimAndShoot(player, target, deltaTime);
        }
    }

    public void Destroy()
    {
        if (_model.IsDetonationEnabled)
        {
            Detonate();
        }

        Object.Destroy();
    }

    /// <summary>It may be placed in the air, or on a car that drives away.</summary>
    private void Fall(float deltaTime)
    {
        const float foot = 0.3f;
        _fallSpeed += _unitSettings.GravityAcceleration * deltaTime;
        var drop = _fallSpeed * deltaTime;
        if (Runtime.Physics.Raycast(
            Object.Position + Maths.Up * foot, -Maths.Up, foot + drop, _layersConfig.WalkableLayer, out var ground, withTriggers: false))
        {
            _fallSpeed = 0f;
            drop = Object.Position.Y - ground.Point.Y;
        }

        Object.Position -= Maths.Up * drop;
    }

    private TweenSequence ScaleSphere(Vector3 scale, float duration)
    {
        _sphereScaling?.Kill();
        return _sphereScaling = _rangeSphere.StartScaling(scale, duration);
    }

    private IUnit? FindTarget(IReadOnlyList<IUnit> enemies)
    {
        IUnit? closest = null;
        for (var set = 0; set < _model.NonShootableAttributesSet.Count && closest is null; set++)
        {
            var least = _model.ShotRange;
            for (var i = 0; i < enemies.Count; i++)
            {
                var distance = DistanceTo(enemies[i]);
                if (distance < least && !enemies[i].State.Attributes.HasAny(_model.NonShootableAttributesSet[set]))
                {
                    closest = enemies[i];
                    least = distance;
                }
            }
        }

        return closest;
    }

    private void AimAndShoot(IUnit player, IUnit target, float deltaTime)
    {
        var aim = target.Body.ColliderCenter - Head.Position;
        Head.Rotation = Maths.RotateTowards(Head.Rotation, Maths.LookRotation(aim), _model.RotationSpeed * deltaTime);
        if (Maths.Angle(Head.Forward, aim) < _model.MaxShotAngleError && _timeSinceLastShot >= _model.ShotDelay)
        {
            var muzzle = _shotCount++ % 2 == 0 ? RightCannon : LeftCannon;
            _timeSinceLastShot = 0f;
            (_gameFeaturesConfiguration.IsWebVisible ? _model.ShotWeb : _model.ShotStun).Fire(muzzle, target, player, _model.BreakPriority);
        }
    }

    private void Detonate()
    {
        EffectInvoker.PlayEffect(_model.DetonationEffect);
        if (_playerProvider.Player is { IsExist: true } player)
        {
            IUnit[] victims = [.. player.CombatManager.EnemyAround.Where(enemy => DistanceTo(enemy) < _model.ShotRange)];
            player.CombatManager.SendDamage(_model.DetonationDamage.SentBy(player, _model.BreakPriority), victims);
        }
    }

    private float DistanceTo(IUnit unit) => unit.IsExist ? Vector3.Distance(unit.Body.Position, Object.Position) : float.MaxValue;
}
