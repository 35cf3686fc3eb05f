using System.ComponentModel;

namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>Copies a plain property to the view whenever the view model raises a change notification.</summary>
public sealed class PropertyDataConnection<T>(IDataBindTarget<T> source, IDataBindTarget<T> target)
    : BaseDataBindingConnection<T>(source, target)
{
    private INotifyPropertyChanged? _ownerPropertyChanged;

    public override void Bind()
    {
        if (IsBind)
        {
            return;
        }

        _ownerPropertyChanged = Source.Owner as INotifyPropertyChanged
            ?? throw new InvalidOperationException($"{Source.Owner} not implement INotifyPropertyChanged interface");
        _ownerPropertyChanged.PropertyChanged += OnOwnerModifyProperty;
        UpdateTargetAction();
        IsBind = true;
    }

    public override void UnBind()
    {
        if (IsBind)
        {
            _ownerPropertyChanged!.PropertyChanged -= OnOwnerModifyProperty;
            IsBind = false;
        }
    }

    private void OnOwnerModifyProperty(object? sender, PropertyChangedEventArgs args)
    {
        if (args.PropertyName == Source.MemberName)
        {
            UpdateTargetAction();
        }
    }

    private void UpdateTargetAction() => Target.SetValue(Source.GetValue());
}
