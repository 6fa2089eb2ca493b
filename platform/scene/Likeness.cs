using System.Reflection;

namespace Zintaro.Platform;

/// <summary>Makes one object and all below it like another.</summary>
sealed class Likeness
{
    readonly Dictionary<object, object> _counterparts = [];

    public void Take(SceneObject from, SceneObject to)
    {
        Match(from, to);
        foreach (var (original, copy) in _counterparts)
        {
            if (original is Component)
                TakeState(original, copy);
        }
    }

    /// <summary>Finds for each part of the original the one that the template made in the copy, and makes those that came later.</summary>
    void Match(SceneObject from, SceneObject to)
    {
        _counterparts[from] = to;
        to.Tag = from.Tag;
        to.Active = from.Active;
        to.LocalPosition = from.LocalPosition;
        to.LocalRotation = from.LocalRotation;
        to.LocalScale = from.LocalScale;

        var components = to.Components.ToList();
        foreach (var original in from.Components)
        {
            if (original.IsDestroyed)
                continue;
            var copy = components.Find(c => c.GetType() == original.GetType());
            if (copy is null)
                copy = to.Add((Component)Activator.CreateInstance(original.GetType(), nonPublic: true)!);
            else
                components.Remove(copy);
            _counterparts[original] = copy;
        }

        components.ForEach(static c => c.Destroy());

        var children = new List<SceneObject>();
        foreach (var child in to.Children)
            children.Add(child);
        foreach (var original in from.Children)
        {
            var copy = children.Find(c => c.Name == original.Name);
            if (copy is null)
                copy = new SceneObject(original.Name, to);
            else
                children.Remove(copy);
            copy.ToLast();
            Match(original, copy);
        }

        children.ForEach(static c => c.Destroy());
    }

    void TakeState(object from, object to)
    {
        foreach (var field in from.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
            if (!field.IsInitOnly && IsState(field.FieldType))
                field.SetValue(to, Counterpart(field.GetValue(from)));
        foreach (var property in from.GetType().GetProperties(BindingFlags.Instance | BindingFlags.Public))
        {
            if (property is not { GetMethod.IsPublic: true, SetMethod.IsPublic: true } || property.GetIndexParameters().Length > 0
                || property.Name == nameof(Component.Position) || !IsState(property.PropertyType))
                continue;
            // Setting a property may mean more than its value, so what is alike already is left alone.
            var value = property.GetValue(from);
            if (!Equals(value, property.GetValue(to)))
                property.SetValue(to, Counterpart(value));
        }
    }

    /// <summary>Callbacks are no state: they belong to the object for which they were made, and the template has made those of the copy.</summary>
    static bool IsState(Type type) => !type.IsAssignableTo(typeof(Delegate));

    object? Counterpart(object? value)
    {
        if (value is null || _counterparts.TryGetValue(value, out var counterpart) is false)
            return Collection(value);
        return counterpart;
    }

    /// <summary>Lists and arrays are copied with their members; anything else is shared.</summary>
    object? Collection(object? value)
    {
        if (value is Array { Rank: 1 } array)
        {
            var copy = (Array)array.Clone();
            for (var i = 0; i < copy.Length; i++)
                copy.SetValue(Counterpart(array.GetValue(i)), i);
            return copy;
        }

        if (value is not System.Collections.IList { IsFixedSize: false, IsReadOnly: false } list)
            return value;
        var made = (System.Collections.IList)Activator.CreateInstance(value.GetType())!;
        foreach (var item in list)
            made.Add(Counterpart(item));
        return made;
    }
}
