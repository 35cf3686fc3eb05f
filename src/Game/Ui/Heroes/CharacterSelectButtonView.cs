using System.Globalization;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Common.Progress;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes;

/// <summary>A hero's icon with its selection, unlock and upgrade marks. A squad card drives it without a view model.</summary>
public sealed class CharacterSelectButtonView : ComponentViewBase<CharacterSelectButtonViewModel>
{
    public const string Grayscale = "_Grayscale";

    private Material? _material;
    private bool _isUpgradeIndicatorEnabled;
    private bool _isSelected;

    public required Image IconImage { get; init; }

    /// <summary>Each button draws its icon with its own copy.</summary>
    public required Material NotObtainetMaterial { get; init; }

    public Button? SelectButton { get; init; }

    public Label? LevelLabel { get; init; }

    public IReadOnlyList<SceneObject> SelectedImages { get; init; } = [];

    public ProgressView? DnaProgressView { get; init; }

    public SceneObject? LevelRoot { get; init; }

    public SceneObject? UpgradeIndicator { get; init; }

    public SceneObject? AvailableForDiscoveryForPercentsIndicator { get; init; }

    public SceneObject? AvailableForDiscoveryInProgressionIndicator { get; init; }

    public string CharacterId { get; set; } = "";

    public int Level
    {
        set => LevelLabel?.Text = Math.Max(value, 1).ToString(CultureInfo.InvariantCulture);
    }

    public Sprite? Icon
    {
        set => IconImage.Sprite = value;
    }

    public bool IsSelected
    {
        set => SetSelected(value);
    }

    public bool IsObtained
    {
        set => ShowLocked(!value);
    }

    public bool HasUpgrades
    {
        set
        {
            _isUpgradeIndicatorEnabled = value;
            RefreshUpgradeIndicator();
        }
    }

    public CharacterSelectButtonType Type
    {
        set
        {
            if (!Enum.IsDefined(value))
            {
                throw new ArgumentOutOfRangeException(nameof(value), value, null);
            }

            AvailableForDiscoveryForPercentsIndicator?.IsActive = value == CharacterSelectButtonType.AvailableForDiscoveryForPercents;
            AvailableForDiscoveryInProgressionIndicator?.IsActive = value == CharacterSelectButtonType.AvailableForDiscoveryInProgression;
            ShowLocked(false);
        }
    }

    public void SetSelected(bool isSelected)
    {
        foreach (var image in SelectedImages)
        {
            image.IsActive = isSelected;
        }

        _isSelected = isSelected;
        RefreshUpgradeIndicator();
    }

    protected override void OnBind()
    {
        DnaProgressView?.Bind(ViewModel.ShardsProgress);
        ViewModel.SceneObject.Value = Object;
    }

    protected override void OnStarted() => SelectButton?.Clicked += () => ViewModel.Select.Execute(CharacterId);

    private void ShowLocked(bool isLocked)
    {
        LevelRoot?.IsActive = false;
        DnaProgressView?.Object.IsActive = isLocked;
        IconImage.Material = _material ??= NotObtainetMaterial.Copy();
        _material.Values.Set(Grayscale, isLocked ? 1f : 0f);
    }

    private void RefreshUpgradeIndicator() => UpgradeIndicator?.IsActive = _isUpgradeIndicatorEnabled && !_isSelected;
}
