using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Screens;

namespace Skyline.Ui.Hud.HealthBars;

/// <summary>A health bar with shield segments that follows a point in the world.</summary>
public sealed class HealthBarView : ComponentViewBase<HealthBarViewModel>
{
    private const float PointsPerSegment = 100f;
    private const float AlphaDelay = 0.1f;

    private readonly CoroutineContainer _alphaDelay = new();
    private Canvas? _anchorCanvas;
    private Camera? _camera;
    private Vector3 _lastPosition;
    private float _distanceToHide;
    private bool _isOnScreen = true;
    private bool _isInvisible;

    /// <summary>Shown while the enemy has its turn to attack.</summary>
    public SceneObject? AttackIcon { get; init; }

    /// <summary>Metres from the followed point.</summary>
    public Vector3 HeadOffset { get; init; }

    public required HealthBar HealthView { get; init; }

    /// <summary>Each stands for 100 shield points.</summary>
    public IReadOnlyList<HealthBar> ShieldSegments { get; init; } = [];

    /// <summary>The most canvas units that the bar moves in a sixtieth of a second.</summary>
    public float MoveSpeed { get; init; } = float.MaxValue;

    public SceneObject? PlayerTransform { get; set; }

    public float Health
    {
        set => HealthView.SetHealthImpact(value);
    }

    public float ShieldViews
    {
        set
        {
            ShowShield(value);
            HealthView.SetIsVisible(value > 0f);
        }
    }

    public bool IsHealthBarVisible
    {
        set => HealthView.SetIsVisible(value);
    }

    public bool HasAttackToken
    {
        set => AttackIcon?.IsActive = value;
    }

    public bool IsInvisible
    {
        set
        {
            _isInvisible = value;
            UpdateViewsActive();
        }
    }

    public Vector3 HeadPosition
    {
        set => _lastPosition = value + HeadOffset;
    }

    public HealthBarConfiguration? Configuration
    {
        set
        {
            HealthView.SetConfiguration(value);
            HealthView.Object.Require<Element>().AnchoredPosition = new Vector2(0f, value?.Lift ?? 0f);
            _distanceToHide = value?.DistanceToHide ?? 0f;
        }
    }

    public HealthBarConfiguration? ShieldConfiguration
    {
        set
        {
            foreach (var segment in ShieldSegments)
            {
                segment.SetConfiguration(value);
            }
        }
    }

    private Canvas? AnchorCanvas => _anchorCanvas ??= Object.GetInParents<Canvas>();

    public void Init(Vector3 position, Camera? camera)
    {
        HeadPosition = position;
        Object.Position = UiUtility.WorldToUISpace(AnchorCanvas, _lastPosition, camera) with { Z = 0f };
    }

    /// <summary>Applies the distance test; the bar is placed later in the frame, once the camera has moved.</summary>
    public void UpdatePosition(Camera camera)
    {
        _camera = camera;
        if (PlayerTransform.Exists())
        {
            Object.IsActive = Vector3.DistanceSquared(_lastPosition, PlayerTransform.Position) < _distanceToHide * _distanceToHide;
        }
    }

    // Segments only take a value once they have their configuration, which is bound after the shield.
    protected override void OnStarted() => ShowShield(ViewModel.ShieldViews.Value);

    protected override void OnAfterCameras()
    {
        if (_camera is null || AnchorCanvas is not { } canvas)
        {
            return;
        }

        var point = UiUtility.WorldToUISpace(canvas, _lastPosition, _camera);
        var isOnScreen = point.Z >= 0f && Rect.Between(Vector2.Zero, Runtime.Ui.ScreenSize).Contains(point.AsVector2());
        if (point.Z >= 0f)
        {
            // Points behind the camera project mirrored: the bar would flash across the screen until its alpha follows.
            UiUtility.MoveTowards(Object, canvas, point, MoveSpeed);
        }

        if (isOnScreen != _isOnScreen)
        {
            _isOnScreen = isOnScreen;
            if (!_alphaDelay.IsPlaying)
            {
                _alphaDelay.Start(CoroutineExtention.WaitAndStart(AlphaDelay, UpdateViewsActive));
            }
        }
    }

    protected override void OnDisposed() => _alphaDelay.Stop();

    private void UpdateViewsActive() => ViewCanvasGroup?.Opacity = _isOnScreen && !_isInvisible ? 1f : 0f;

    private void ShowShield(float points)
    {
        for (var i = 0; i < ShieldSegments.Count; i++)
        {
            var fill = Math.Clamp(points / PointsPerSegment - i, 0f, 1f);
            if (points % PointsPerSegment != 0f && fill > 0f)
            {
                ShieldSegments[i].SetHealthImpact(fill);
            }
            else
            {
                ShieldSegments[i].SetHealthNoImpact(fill);
            }

            ShieldSegments[i].SetIsVisible(fill > 0f);
        }
    }
}
