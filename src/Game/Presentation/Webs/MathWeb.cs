/*
 * Takes one strand through Spawn, Spawned and Destroy. Init must come before Shoot, which records
 * both ends and starts the flight; OnLateFrame then advances the time, follows the ends, changes
 * state when the duration is over and draws through UpdateState. Despawn and Destroy(duration)
 * start the fading phase, while Destroy() ends the strand at once. Endings go through Remove,
 * which sets _isDestroyed and returns the strand to its spawner; shooting or destroying it after
 * that does nothing.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Effects;
using Skyline.Utilities.Randomness;

namespace Skyline.Presentation.Webs;

/// <summary>A strand that a hero shoots: it flies out, holds, and falls slack when it is let go.</summary>
public sealed class MathWeb : AbstractMathWeb, IWebRenderer
{
    private IMathWebData? _spawnData;
    private IMathWebData? _destroyData;
    private IWebSpawner _webSpawner = null!;
    private EffectsPoolsManger _effectsPoolsManger = null!;
    private SceneObject? _startTransform;
    private SceneObject? _finishTransform;
    /// <summary>
    /// The anchor made for a shot at a point. The strand owns it and destroys it on the next such
    /// shot or in Remove.
    /// </summary>
    private SceneObject? _spawnedTarget;
    private Vector3 _start;
    private Vector3 _finish;
    private float _duration;
    private float _stateDuration;
    /// <summary>
    /// Both ends come loose by default, so Destroy(duration) without a Despawn before it lets go of
    /// both.
    /// </summary>
    private bool _detachStart = true;
    private bool _detachFinish = true;
    private bool _isDestroyed;
    /// <summary>
    /// Backs the event that is implemented explicitly, since the name OnDestroyed is already taken
    /// by the overridden method.
    /// </summary>
    private Action? _destroyed;

    public event Action? OnSpawnComplete;

    event Action? IWebRenderer.OnDestroyed
    {
        add => _destroyed += value;
        remove => _destroyed -= value;
    }

    protected override IMathWebData? Data => State == WebState.Destroy ? _destroyData : _spawnData;

    public void Init(IMathWebData spawnData, IMathWebData destroyData, IWebSpawner webSpawner, EffectsPoolsManger effectsPoolsManger)
    {
        _spawnData = spawnData;
        _destroyData = destroyData;
        _webSpawner = webSpawner;
        _effectsPoolsManger = effectsPoolsManger;
    }

    public void Shoot(SceneObject from, SceneObject to)
    {
        if (_isDestroyed)
        {
            return;
        }

        _startTransform = from;
        _finishTransform = to;
        Line.Colors = from.GetInParents<StrandColors>()?.Colors ?? Line.Colors;
        // Must come before the duration is worked out, which depends on the distance between
        // _start and _finish.
        FollowEnds();
        _duration = CalculateSpawnDuration();
        _stateDuration = 0f;
        State = WebState.Spawn;
    }

    public void Shoot(SceneObject from, Vector3 point)
    {
        if (_isDestroyed)
        {
            return;
        }

        _spawnedTarget?.Destroy();
        _spawnedTarget = Runtime.Scenes.Add(new SceneObject($"WebTarget_{point}") { Position = point });
        Shoot(from, _spawnedTarget);
    }

    /// <summary>
    /// The end moves there on the next late frame; a flight under way keeps the duration set in
    /// Shoot.
    /// </summary>
    public void SetTargetConstraint(SceneObject target) => _finishTransform = target;

    public void Despawn(bool detachStart, bool detachFinish)
    {
        _detachStart = detachStart;
        _detachFinish = detachFinish;
        var duration = _destroyData?.SpawnDuration ?? Vector2.Zero;
        Destroy(RandomServiceProvider.GetDefault().Range(duration.X, duration.Y));
    }

    public void Destroy(float duration)
    {
        if (_isDestroyed)
        {
            return;
        }

        if (!_webSpawner.IsWebVisible)
        {
            Remove();
            return;
        }

        // The setter rolls the wave only when the state changes, so passing through None gives a
        // new roll even if the strand was already in Destroy.
        State = WebState.None;
        // Reads the ends a last time before they are dropped. FollowEnds keeps the stored position
        // of an end without an object, so a loose end stays where it was, while an attached one
        // goes on following.
        FollowEnds();
        _startTransform = _detachStart ? null : _startTransform;
        _finishTransform = _detachFinish ? null : _finishTransform;
        _duration = duration;
        _stateDuration = 0f;
        WebCone?.DespawnAnimation(duration);
        State = WebState.Destroy;
    }

    public void Destroy()
    {
        if (!_isDestroyed)
        {
            Remove();
            _destroyed?.Invoke();
        }
    }

    protected override void OnLateFrame()
    {
        if (_isDestroyed || State == WebState.None || Data is null)
        {
            return;
        }

        _stateDuration += Runtime.Clock.FrameTime;
        FollowEnds();
        if (!_webSpawner.IsWebVisible)
        {
            RemoveUnseen();
            return;
        }

        if (_stateDuration >= _duration && State == WebState.Destroy)
        {
            Destroy();
            return;
        }

        if (_stateDuration >= _duration && State == WebState.Spawn)
        {
            CompleteSpawn();
        }

        // Data and the flag are read again because CompleteSpawn raises an event whose handler may
        // have let the strand go or destroyed it.
        if (Data is { } data && !_isDestroyed)
        {
            Draw(data);
        }
    }

    /// <summary>A strand that is cleared, or unloaded with its scene, ends without raising events.</summary>
    protected override void OnDestroyed()
    {
        if (!_isDestroyed)
        {
            Remove();
        }
    }

    /// <summary>
    /// Gives the elapsed share of a phase: 0.1 s of 0.4 s is 0.25. A phase without length counts as
    /// finished.
    /// </summary>
    private static float CalculateShare(float duration, float length) => length > 0f ? Math.Clamp(duration / length, 0f, 1f) : 1f;

    private void Draw(IMathWebData data)
    {
        var (from, to) = (_start, BeforeCone(_start, _finish));
        if (State == WebState.Destroy)
        {
            var fallen = Maths.Up * (data.Gravity * _duration);
            var (start, finish) = (_detachStart ? fallen : Vector3.Zero, _detachFinish ? fallen : Vector3.Zero);
            UpdateState(data, 1f - CalculateShare(_stateDuration, _duration), _duration, from + start, to + finish);
        }
        else if (State == WebState.Spawn)
        {
            // The far end travels with the share, so at 0.5 the strand is drawn over half its way.
            var progress = CalculateShare(_stateDuration, _duration);
            UpdateState(data, progress, _duration, from, Vector3.Lerp(from, to, progress));
        }
        else
        {
            // Not capped at 1, since UpdateState multiplies it by the same duration to get the
            // seconds held, which drive the hum: 0.6 s over 0.3 s is 2, and 2 times 0.3 is 0.6
            // again.
            UpdateState(data, _stateDuration / ScaleWidthDuration, ScaleWidthDuration, from, to);
        }
    }

    /// <summary>An interrupted skill destroys its anchors while strands still fly; such an end stays where it was.</summary>
    private void FollowEnds()
    {
        _start = _startTransform.Exists() ? _startTransform.Position : _start;
        _finish = _finishTransform.Exists() ? _finishTransform.Position : _finish;
    }

    /// <summary>At arm's length a strand is shorter than its cone, which would begin behind the hand and turn round.</summary>
    private Vector3 BeforeCone(Vector3 from, Vector3 to)
    {
        var way = to - from;
        // A cone 0.8 high shortens a strand of 3 by 0.8, but one of 1 only by half its length,
        // 0.5.
        return WebCone is null ? to : to - way.Normalized() * MathF.Min(WebCone.Height, way.Length() / 2f);
    }

    /// <summary>A longer way takes longer, within the strand's own bounds.</summary>
    private float CalculateSpawnDuration()
    {
        if (_spawnData is not { } data)
        {
            return 0f;
        }

        var share = Maths.InverseLerp(data.SpawnDistance.X, data.SpawnDistance.Y, Vector3.Distance(_start, _finish));
        return Maths.Lerp(data.SpawnDuration.X, data.SpawnDuration.Y, share);
    }

    private void CompleteSpawn()
    {
        // State and time are set before the event, or they would undo a Despawn called by its
        // handler.
        State = WebState.Spawned;
        _stateDuration = 0f;
        if (Data?.ConnectWebEffect is { Length: > 0 } effect)
        {
            _effectsPoolsManger.RetrieveElement<EffectPoolableElement>(effect, element =>
            {
                element.Object.SetParent(null);
                // With no point on the line yet, as when the first frame already completes the
                // flight, the effect goes to the target itself.
                element.Object.Position = LastPoint ?? _finish;
            });
        }

        OnSpawnComplete?.Invoke();
    }

    /// <summary>An invisible strand raises no events, but must still expire.</summary>
    private void RemoveUnseen()
    {
        if (State != WebState.Spawned && _stateDuration >= _duration)
        {
            Remove();
        }
    }

    private void Remove()
    {
        // Set first, because the spawner destroys the object, and OnDestroyed would otherwise call
        // Remove a second time.
        _isDestroyed = true;
        _webSpawner.Destroy(this);
        _spawnedTarget?.Destroy();
    }
}
